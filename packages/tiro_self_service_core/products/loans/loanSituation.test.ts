/*
 * Checks the rules about who can pay for a loan, which instalment is next, what was waived and
 * when a payment is late. The loans are partial objects cast to `LoanDetail`, so a case names just
 * the fields that its rule reads. Instalments are listed newest first, as the rules expect.
 */
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import type { LoanDetail, LoanInstallmentDetail } from './LoanDetail.ts';
import {
  brokenMonth,
  freeInstallmentsCount,
  isFullRepaymentBanner,
  isRepayCTA,
  isRepayCTAOverview,
  nextInstallmentOf,
  waivedAmount,
} from './loanSituation.ts';

const nextInstallment = new Decimal(5);
const late = { isOverdue: true, repaymentEligible: true };

// The three results stand for `isRepayCTA`, `isRepayCTAOverview` and `isFullRepaymentBanner`. An
// explicit `repaymentEligible: false` outweighs a next instalment, as the third row shows. Being
// overdue takes away just the button beside the next payment in the fourth.
test.each<[Partial<LoanDetail>, pays: boolean, paysBesideNextPayment: boolean, paysAll: boolean]>([
  [{ contractStatus: 'active', nextInstallment }, true, true, false],
  [{ contractStatus: 'active' }, false, false, false],
  [{ contractStatus: 'signed', nextInstallment, repaymentEligible: false }, false, false, false],
  [{ contractStatus: 'active', nextInstallment, repaymentData: late }, true, false, false],
  [{ contractStatus: 'paidOff', repaymentEligible: true, repaymentData: late }, true, false, true],
  [{ contractStatus: 'paidOff', repaymentEligible: true }, false, false, false],
  [{ contractStatus: 'finished', nextInstallment, repaymentEligible: true }, false, false, false],
])('who can pay for a loan: %o', (loan, pays, paysBesideNextPayment, paysAll) => {
  const shown = loan as LoanDetail;
  expect([isRepayCTA(shown), isRepayCTAOverview(shown), isFullRepaymentBanner(shown)]).toEqual([
    pays,
    paysBesideNextPayment,
    paysAll,
  ]);
});

const loanOf = (...installments: Partial<LoanInstallmentDetail>[]) =>
  ({ contractStatus: 'active', installments }) as unknown as LoanDetail;

test('the next instalment is the one longest overdue, or else the first that is to come', () => {
  const date = parseDateTime('2026-07-01');
  // Numbers fall with the position, 0, -1, -2 and so on, so the expected number tells which entry
  // was picked.
  const upTo = (...statuses: LoanInstallmentDetail['status'][]) =>
    nextInstallmentOf(loanOf(...statuses.map((status, at) => ({ status, date, installmentNumber: -at }))));
  // Both -2 and -3 are overdue; the one further back in the list is older and wins, ahead of
  // anything upcoming.
  expect(upTo('upcoming', 'upcoming', 'overdue', 'overdue', 'paid')?.installmentNumber).toBe(-3);
  expect(upTo('upcoming', 'upcoming', 'paid')?.installmentNumber).toBe(-1);
  expect(upTo('paid')).toBeUndefined();
});

test('what was waived is what the customer saved', () => {
  // Nothing waived gives undefined, not a sum of zero.
  expect(waivedAmount(loanOf({ status: 'paid', paidAmount: new Decimal(7) }))).toBeUndefined();
  // The second one has no amount and adds 0, so the sum stays 100.
  const waived = loanOf({ status: 'waived', paidAmount: new Decimal(100) }, { status: 'waived' });
  expect(waivedAmount(waived)?.toNumber()).toBe(100);
  // No status here is 'freeInstallment', so the count of 0 is raised to 1.
  expect(freeInstallmentsCount(waived)).toBe(1);
});

test('a payment counts as late from the day after it was due', () => {
  const day = parseDateTime;
  // Today is fixed at noon on 20 May, so the outcome does not depend on the clock.
  const isBroken = (date: string, repaymentDate?: string) =>
    brokenMonth(
      loanOf({ date: day(date), repaymentDate: repaymentDate ? day(repaymentDate) : undefined }),
      day('2026-05-20T12:00:00'),
    ) !== undefined;
  // Paid 18 hours after midnight of the due day, but still on that day: calendar dates are
  // compared, not times.
  expect(isBroken('2026-04-10T00:00:00', '2026-04-10T18:00:00')).toBe(false);
  expect(isBroken('2026-04-10T00:00:00', '2026-04-11T08:00:00')).toBe(true);
  // Unpaid and due today is not late yet; due yesterday is.
  expect(isBroken('2026-05-20T00:00:00')).toBe(false);
  expect(isBroken('2026-05-19T00:00:00')).toBe(true);
});
