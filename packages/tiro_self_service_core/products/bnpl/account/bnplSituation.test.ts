/*
 * Checks bnplSituation against a table of accounts, with the current time held fixed so that
 * results that depend on the due date do not change with the day of the run. Each row changes a
 * few fields of an ordinary active account and pairs it with repayment data, then states the
 * expected status, alert and two permissions.
 */
import { Decimal } from 'decimal.js';
import { epochMilliseconds, parseDateTime } from 'sarvo_shared_core';
import type { RepaymentData } from 'tiro_domain';
import { expect, test } from 'vitest';
import type { BnplOverviewDetailData } from '../BnplAccount.ts';
import { bnplSituation } from './bnplSituation.ts';

const dueDate = parseDateTime('2026-05-20T00:00:00');
/**
 * Eight days before dueDate, which the first row expects to count as upcoming.
 */
const today = epochMilliseconds(parseDateTime('2026-05-12T09:00:00'));
const debt = { dueAmount: new Decimal(150_000), dueDate, isOverdue: false, repaymentEligible: true };
const dueOn = (day: string) => ({ ...debt, dueDate: parseDateTime(`${day}T00:00:00`) });
const late = { ...debt, isOverdue: true };
const nothing = { ...debt, dueAmount: new Decimal(0) };
const closing = { accountStatus: 'pendingClose', isTerminated: true } as const;

/**
 * The fields of a row are spread last, so they win over the defaults. The cast lets rows leave out
 * account fields that do not matter here.
 */
const situationOf = (account: Partial<BnplOverviewDetailData>, repaymentData?: RepaymentData) =>
  bnplSituation(
    {
      contractStatus: 'active',
      accountStatus: 'active',
      isBlocked: false,
      isTerminated: false,
      repaymentData,
      ...account,
    } as BnplOverviewDetailData,
    today,
  );

type Expected = [status: string, alert: string | undefined, canBuy: boolean, mayRepay: boolean];

// The rows due on 12 and 11 May mark the boundary: midnight of the 12th is already past at 09:00,
// yet that day is still upcoming, while the day before is not. Other rows fix precedence: a
// blocked account that is also late reads as overdue and can still buy.
test.each<[Partial<BnplOverviewDetailData>, RepaymentData | undefined, ...Expected]>([
  [{}, debt, 'upcoming', undefined, true, true],
  [{}, dueOn('2026-05-12'), 'upcoming', undefined, true, true],
  [{}, dueOn('2026-05-11'), 'accountStatusActive', undefined, true, true],
  [{}, undefined, 'accountStatusActive', undefined, true, false],
  [{}, nothing, 'accountStatusActive', undefined, true, true],
  [{ contractStatus: 'signed' }, debt, 'accountStatusActive', undefined, true, true],
  [{}, { ...debt, repaymentEligible: undefined }, 'upcoming', undefined, true, false],
  [{}, late, 'overdue', 'bnplInOverdue', true, true],
  [{ isBlocked: true }, late, 'overdue', 'bnplInOverdue', true, true],
  [{ isBlocked: true }, debt, 'blocked', 'bnplInBlocked', false, true],
  [closing, debt, 'inTermination', 'bnplInPendingToCloseWithDueAmount', false, true],
  [closing, nothing, 'inTermination', 'bnplInPendingToClose', false, true],
  [{ contractStatus: 'paidOff', accountStatus: 'paidOff' }, nothing, 'inTermination', undefined, false, true],
  [{ contractStatus: 'writtenOff' }, undefined, 'contractStatusWrittenOff', undefined, false, true],
  [
    { contractStatus: 'finished', accountStatus: 'closed' },
    nothing,
    'contractStatusFinished',
    undefined,
    false,
    false,
  ],
])('an account %o with %o due: %s', (account, due, status, alert, canBuy, mayRepay) => {
  // Only these four results are compared; hasDebt and isTotalAsked are not covered by the table.
  expect(situationOf(account, due)).toMatchObject({ status, alert, canBuy, mayRepay });
});
