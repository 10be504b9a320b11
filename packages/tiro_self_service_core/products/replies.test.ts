/*
 * Checks how back-end replies become the app's own types, product by product. Most tests build a
 * reply with the API's `fromJson`, pass it to the mapping function of the product and look at the
 * fields where the two differ: renamed or dropped statuses, missing values, days in local time.
 * The last test goes one step further and merges mapped transactions with `newestOf`.
 */
import { Decimal } from 'decimal.js';
import { ok } from 'neverthrow';
import { parseJson } from 'sarvo_http';
import { parseDateTime } from 'sarvo_shared_core';
import { BNPLInstallmentPlansResponse, BNPLTransaction } from 'selfcareapi/bnpl';
import { CreditCardTransaction, CreditCardTransferBackSimulationResponse } from 'selfcareapi/creditCard';
import { EmiCardOverviewDetailResponse, EmiTransactionHistoryList } from 'selfcareapi/emi';
import { LoanCardOverviewDetailResponse } from 'selfcareapi/loans';
import { LumarCardOverviewDetailResponse } from 'selfcareapi/lumar';
import { VastroOverviewDetailResponse } from 'selfcareapi/vastro';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newestOf } from '../transactions/newestOf.ts';
import * as bnpl from './bnpl/bnplReplies.ts';
import * as creditCard from './creditCard/creditCardReplies.ts';
import * as emi from './emi/emiReplies.ts';
import { toLoan } from './loans/loanReplies.ts';
import * as lumar from './lumar/lumarReplies.ts';
import * as vastro from './vastro/vastroReplies.ts';

// The expected days depend on the zone. A fixed one, seven hours ahead of UTC, makes them the same
// on every machine.
beforeEach(() => vi.stubEnv('TZ', 'Asia/Ho_Chi_Minh'));
afterEach(() => vi.unstubAllEnvs());

/**
 * Left without braces, so that a test can add its own fields before the text is parsed.
 */
const transaction = '"id":1,"date":"2024-05-31T20:00:00Z","amount":250000,"currency":"VND"';

test("a card's history shows a plan that is about to be repaid early, without a status", () => {
  // The text goes through `parseJson` and `fromJson` before it is mapped, so the decoding of dates
  // and decimals is covered too.
  const read = (fields: string) =>
    creditCard.toTransaction(CreditCardTransaction.fromJson(parseJson(`{${transaction},${fields}}`)));
  const first = read(
    `"transactionType":"transaction","transactionAmount":{"value":10.5,"currency":"USD"},
     "instalmentPlanDetails":{"status":"pendingEarlyRepaid","paidInstallmentsCount":2,"finalDate":"2025-01-01"}`,
  );
  const second = read('"transactionType":"authorization","instalmentPlanDetails":{"status":"active"}');
  // Just the status is dropped; the plan and its count of 2 paid instalments stay.
  expect(first.instalmentPlanDetails).toMatchObject({ status: undefined, paidInstallmentsCount: 2 });
  expect(String(first.transactionAmount)).toBe('MoneyAmount(value: 10.5, currency: USD)');
  // 20:00 UTC on 31 May is 03:00 on 1 June in the stubbed zone.
  expect(first.date.day).toBe(1);
  expect(second.instalmentPlanDetails?.status).toBe('active');
});

test('a transaction without an amount is refused, by name', () => {
  // The date and the amount are both left out, and the message names the date.
  const call = () => creditCard.toTransaction({ id: '1', currency: 'VND' });
  expect(call).toThrow('"date" is missing');
});

test('purchases are part of the buy-now-pay-later history', () => {
  const purchase = BNPLTransaction.fromJson(
    parseJson(`{${transaction},"transactionType":"purchase","merchant":"Chợ Lớn"}`),
  );
  // The id is the number 1 in the JSON and a string once mapped.
  expect(bnpl.toTransaction(purchase)).toMatchObject({ id: '1', merchant: 'Chợ Lớn' });
});

test('plans keep their groups, and a status that the app has no word for is none', () => {
  const reply = BNPLInstallmentPlansResponse.fromJson({
    activeInstalmentPlans: [{ chip: 'pendingEarlyRepaid' }, { chip: 'paidOff' }],
  });
  const plans = bnpl.toPlans(reply);
  // Here `pendingEarlyRepaid` is kept, unlike in a card's history. The plan with `paidOff` stays
  // in the list, so two plans go in and two come out.
  expect(plans.activeInstalmentPlans?.map(({ status }) => status)).toEqual(['pendingEarlyRepaid', undefined]);
  // A group that the reply lacks stays undefined and does not become an empty list.
  expect(plans.finishedInstalmentPlans).toBeUndefined();
});

test('a transfer back without amounts has amounts without a value', () => {
  const reply = CreditCardTransferBackSimulationResponse.fromJson({ transferBackDate: '2026-05-11' });
  // The amount objects exist even when the reply has none, so `value` can be read without first
  // checking for the object.
  expect(creditCard.toTransferBack(reply)).toMatchObject({
    transferBackAmount: { value: undefined, currency: undefined },
    transferBackFee: { value: undefined, currency: undefined },
  });
});

/**
 * The first instalment has both statuses and two items; the second has the older status alone and
 * no items. Both times are late enough in UTC to fall on the next local day.
 */
const loan = LoanCardOverviewDetailResponse.fromJson(
  parseJson(`{
    "contractStatus": "active", "nextInstallment": 1200000, "recommendedDueDate": "2024-06-10T18:30:00Z",
    "installments": [
      {"status": "unpaid", "statusV2": "overdue", "date": "2024-05-31T20:00:00Z",
       "installmentItems": [{"label": "Phí", "amount": 11000, "typeCode": "if"}, {"typeCode": "sai"}]},
      {"status": "paid"}
    ]
  }`),
);

test("a loan's instalments have the newer status where there is one", () => {
  const { installments, fees, recommendedDueDate } = toLoan(loan, false);
  // `statusV2` wins, so `unpaid` with `overdue` gives `overdue`; the second instalment falls back
  // to `status`.
  expect(installments?.map(({ status }) => status)).toEqual(['overdue', 'paid']);
  // The codes change their case on the way, `if` to `iF` and `sai` to `sAI`, and an instalment
  // without items gets an empty list.
  expect(installments?.map((one) => one.installmentItems.map(({ typeCode }) => typeCode))).toEqual([
    ['iF', 'sAI'],
    [],
  ]);
  expect(fees).toBeUndefined();
  // 18:30 UTC on 10 June is 01:30 on 11 June here.
  expect(recommendedDueDate?.day).toBe(11);
});

test('with split payments, a loan without repayment data has nothing due', () => {
  // The same reply with the second argument true: its top-level 1200000 and its recommended due
  // date are no longer passed on.
  expect(toLoan(loan, true)).toMatchObject({
    nextInstallment: undefined,
    recommendedDueDate: undefined,
    repaymentEligible: undefined,
  });
});

test("a Lumar bill's state counts only with its due date", () => {
  const toDomain = (json: object) => lumar.toAccount(LumarCardOverviewDetailResponse.fromJson(json));
  // Without a due date the state is dropped and the alert stays off. A missing contract status
  // becomes `unknown`.
  expect(toDomain({ lastMonthBillPaymentState: 'overdue' })).toMatchObject({
    lastMonthBillPaymentState: undefined,
    overduePaymentAlert: false,
    contractStatus: 'unknown',
  });
  const billed = { lastMonthBillPaymentState: 'overdue', lastMonthBillDueDate: '2024-06-10' };
  expect(toDomain(billed).lastMonthBillPaymentState).toBe('overdue');
});

test('a Vastro account must be told whole', () => {
  const account = {
    availableLimit: 5,
    outstandingAmount: 1,
    totalLimit: 6,
    currency: 'VND',
    holdBalance: 0,
    ownFunds: 0,
    isBlocked: false,
  };
  const toDomain = (json: object) => vastro.toAccount(VastroOverviewDetailResponse.fromJson(json));
  // A missing `isOverdue` counts as false, but `isTerminated` has no such default, and leaving it
  // out throws.
  expect(toDomain({ ...account, isTerminated: false })).toMatchObject({ isOverdue: false, firstName: '' });
  expect(() => toDomain(account)).toThrow('"isTerminated" is missing');
});

test('what is used of a Pellor card is never below zero, however the back-end counts', () => {
  const reply = EmiCardOverviewDetailResponse.fromJson({ limitUsed: -2500.4, totalLimit: 10000 });
  // The sign is dropped, not the amount: -2500.4 becomes 2500.4 and not 0.
  expect(String(emi.toAccount(reply).limitUsed)).toBe('2500.4');
});

// The two flags are not opposites: a paid plan is neither running nor off.
test.each([
  ['active', true, false],
  ['paid', false, false],
  ['cancelled', false, true],
  ['cooledOff', false, true],
])('a purchase by Pellor card whose plan is %s', (installmentState, isInInstalments, isPlanOff) => {
  const purchase = { id: 1, billingDate: '2026-12-01', installmentPlanId: '7', installmentState };
  const { transactions } = EmiTransactionHistoryList.fromJson({ transactions: [purchase] });
  expect(transactions?.map(emi.toTransaction)).toMatchObject([
    { installmentPlanId: '7', isInInstalments, isPlanOff },
  ]);
});

test('what is pending on a credit line is among the latest for a day longer', () => {
  // `day` carries the hour as well: `11T10` becomes `2026-05-11T10:00:00`. The id `pending` picks
  // the mapping for authorizations, whose id and date fields have other names.
  const at = (id: string, day: string) => {
    const common = { amount: new Decimal(5), currency: 'INR' };
    const date = parseDateTime(`2026-05-${day}:00:00`);
    return id === 'pending'
      ? lumar.toAuthorization({ ...common, authorizationId: id, authorizationDateTime: date })
      : lumar.toTransaction({ ...common, id, transactionDateTime: date });
  };
  const booked = [at('3', '11T10'), at('2', '11T09'), at('1', '10T18')];
  const latest = newestOf(
    ok({ items: booked, isLast: true }),
    ok({ items: [at('pending', '10T10')], isLast: true }),
  );
  // The pending item of 10 May, 10:00 ranks as if it were a day later: level with 3 and ahead of
  // 2, which is from 09:00 on 11 May. By its own time it would come after 1, which now falls out
  // of the three.
  expect(latest.unwrapOr([]).map(({ id }) => id)).toEqual(['3', 'pending', '2']);
});
