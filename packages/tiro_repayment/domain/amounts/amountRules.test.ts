/*
 * Pins down, mostly in tables, which minimum and which preselected choice follow from a contract's
 * amounts, and how a typed amount is turned into the one paid. Two builders make the contracts, a
 * loan or an account, and amountRulesOf turns each into the rules that the other functions take.
 */
import { Decimal } from 'decimal.js';
import type { RepaymentContract, RepaymentRelContract } from 'tiro_domain';
import { expect, test } from 'vitest';
import { amountRulesOf, canBePaid, isAllOrNothing, paidBy } from './amountRules.ts';

/**
 * A missing amount stays undefined instead of becoming zero, so the tables can tell "not known"
 * from "nothing owed".
 */
const amount = (value: number | undefined) => (value === undefined ? undefined : new Decimal(value));

const loan = (debt?: number, due?: number): RepaymentContract => ({
  contractType: 'cel',
  loanContract: { contractNumber: '1', totalOutstandingDebt: amount(debt), dueAmount: amount(due) },
});
const account = (
  total?: number,
  least?: number,
  product?: Pick<RepaymentRelContract, 'contractType' | 'kubProductType'>,
): RepaymentContract => ({
  contractType: 'rel',
  relContract: {
    accountNumber: '2',
    totalAmountDue: amount(total),
    minimumDueAmount: amount(least),
    ...product,
  },
});

// The minimum is 50,000 unless less is owed: a debt of 30,000 lowers it to 30,000. A due amount is
// preselected only if it reaches that minimum, so 20,000 due on that loan gives 'customAmount',
// while 30,000.5 due against a minimum of 30,000.5 is enough.
test.each([
  ['a small loan is paid as a whole', loan(30_000, 20_000), 30_000, 'customAmount'],
  ['a loan of which nothing is due', loan(1_000_000, 0), 50_000, 'customAmount'],
  ['a loan of which something is due', loan(1_000_000, 600_000), 50_000, 'celDueAmount'],
  ['a loan with a fraction of debt', loan(30_000.5, 30_000.5), 30_000.5, 'celDueAmount'],
  ['an overpaid loan', loan(-20_000, -20_000), 50_000, 'customAmount'],
  ['a loan without amounts', loan(), 50_000, 'customAmount'],
  [
    'a small debt to pay later',
    account(20_000, 5_000, { kubProductType: 'BNPL' }),
    20_000,
    'relTotalDueAmount',
  ],
  [
    'the same from its own page',
    account(90_000, 90_000, { contractType: 'bnpl' }),
    50_000,
    'relTotalDueAmount',
  ],
  ['a card that is paid', account(0, 0), 50_000, 'customAmount'],
  ['a card that is paid, but has a minimum', account(0, 60_000), 50_000, 'customAmount'],
  ['an overpaid card', account(-5_000, 0), 50_000, 'customAmount'],
  ['a card whose minimum is too small', account(200_000, 30_000), 50_000, 'relTotalDueAmount'],
  ['a card', account(200_000, 60_000), 50_000, 'relMinimumDueAmount'],
])('%s', (_, contract, minimum, preselected) => {
  const rules = amountRulesOf(contract);
  expect([rules.minimum.toNumber(), rules.preselected]).toEqual([minimum, preselected]);
});

// With 800,000.5 owed, typing 800,001 pays exactly 800,000.5, as that is the debt rounded up to a
// whole number. Typing 800,002 is left as it is and refused. The last row shows that an account
// may be paid beyond its total.
test.each([
  [loan(800_000.5, 0), 800_000, 800_000, true],
  [loan(800_000.5, 0), 800_001, 800_000.5, true],
  [loan(800_000.5, 0), 800_002, 800_002, false],
  [account(800_000, 0), 900_000, 900_000, true],
])(
  'nobody pays more for a loan than is owed, to the last fraction (%#)',
  (contract, typed, paid, isTaken) => {
    const rules = amountRulesOf(contract);
    const pays = paidBy(rules, new Decimal(typed));
    // canBePaid judges the amount that paidBy returned, not the typed one, which is why 800,001
    // passes.
    expect([pays.toNumber(), canBePaid(rules, 'customAmount', pays)]).toEqual([paid, isTaken]);
  },
);

// The limit is inclusive: a debt equal to the usual minimum of 50,000 leaves no smaller part to
// pay, while one more does.
test('a small debt is paid all at once', () => {
  expect(isAllOrNothing(amountRulesOf(loan(50_000, 0)))).toBe(true);
  expect(isAllOrNothing(amountRulesOf(loan(50_001, 0)))).toBe(false);
});
