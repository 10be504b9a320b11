/*
 * Pins down the rules for promising a payment: which step a contract is at, the least and greatest
 * amount, and the day that is promised. Each case changes a few fields of one plain contract and
 * fixes today where dates matter.
 */
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import type { RepaymentPtpContract } from './PromiseToPay.ts';
import { canBePromised, minimumPromise, promisedDate, promiseStepOf } from './promiseRules.ts';

/**
 * The base is neither eligible nor promised, so a row shows just the fields that decide it.
 */
const contract = (fields: Partial<RepaymentPtpContract>): RepaymentPtpContract => ({
  entityId: '7',
  ptpEligible: false,
  hasActivePTP: false,
  lastPTP: {},
  ...fields,
});

// Eligibility wins even over a rejected promise, and a status of 'active' counts only together
// with hasActivePTP.
test.each([
  [{ ptpEligible: true, hasActivePTP: true, lastPTP: { status: 'rejected' } }, 'canPromise'],
  [{ lastPTP: { status: 'active' } }, 'isRefused'],
  [{ hasActivePTP: true, lastPTP: { status: 'active' } }, 'hasPromised'],
  [{ hasActivePTP: true, lastPTP: { status: 'processing' } }, 'isProcessing'],
  [{ hasActivePTP: true, lastPTP: { status: 'rejected' } }, 'isRefused'],
  [{ hasActivePTP: true }, 'canPromise'],
])('%o: %s', (fields, step) => {
  expect(promiseStepOf(contract(fields))).toBe(step);
});

// A minimum of 100.5 is rounded up to 101, but 60,000.5 stays as it is when just that much is due,
// since 60,001 would exceed it.
test.each([
  [100.5, 500, 101],
  [undefined, 900_000, 50_000],
  [60_000.5, 60_000.5, 60_000.5],
  [0, 500, 0],
])('with a minimum of %d and %d due, at least %d can be promised', (minimum, total, least) => {
  const minimumAmount = minimum === undefined ? undefined : new Decimal(minimum);
  const asked = contract({ minimumAmount, totalAmount: new Decimal(total) });
  expect(minimumPromise(asked).toNumber()).toBe(least);
  // A least amount of zero is itself refused.
  expect(canBePromised(asked, new Decimal(least))).toBe(least > 0);
  expect(canBePromised(asked, new Decimal(total + 1))).toBe(false);
});

test.each([
  ['2027-01-10T00:00:00', -5, '2027-01-12'],
  ['2027-01-02T00:00:00', 3, '2027-01-07'],
  [undefined, undefined, '2027-01-07'],
])('two days later than %s is counted from today where that has passed', (dueDate, dpd, promised) => {
  // Due on the 10th, two days later is the 12th; due on the 2nd, already past, they count from
  // today, the 5th, and give the 7th.
  const asked = contract({ dpd, dueDate: dueDate ? parseDateTime(dueDate) : undefined });
  const today = Temporal.PlainDateTime.from('2027-01-05T08:00:00');
  expect(String(promisedDate(asked, 2, today).toPlainDate())).toBe(promised);
});
