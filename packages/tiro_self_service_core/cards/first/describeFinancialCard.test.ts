/*
 * Pins down what first-generation cards say about loans, credit cards and the other accounts. Each
 * table row overrides a few fields of a test contract, and read turns the resulting look into one
 * line of text to compare, so an empty object stands for the unchanged test contract. The clock
 * and the flags are passed in through the context, which keeps the results independent of the day
 * the tests run.
 */
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import type {
  LoanContractOverviewItem,
  RevolvingContractOverviewDetail,
} from '../../overview/ContractOverview.ts';
import type { CreditCardData } from '../../products/creditCard/CreditCardAccount.ts';
import type { FinancialCardState, RevolvingProduct } from '../../products/FinancialCardState.ts';
import { type Situation, testAccount, testLoan } from '../../testing/testCards.ts';
import { describeFinancialCard } from '../productFacts.ts';

/**
 * A fixed clock for the context: the rows that depend on a coming due date measure it from here.
 */
const now = Date.parse('2026-05-10T00:00:00Z');

/** "overdue: totalDueAmount 50 → repay": the chips, the figure, and the footer or the alert. */
function read(card: FinancialCardState, ...flags: readonly string[]): string | undefined {
  // Only the flags named by the caller are on, so the tables, which pass none, run with all flags
  // off. A missing look comes back as undefined rather than as a line of 'nothing', which keeps
  // "no such card" apart from "an empty card".
  const look = describeFinancialCard(card, { isOn: (flag) => flags.includes(flag), now });
  if (look === undefined) return undefined;
  const { chips, amount, instalments, footer, alert } = look;
  // Instalments win over the amount, so a look with both would show only, say, 3/12. A dash marks
  // an amount whose label is there but whose value is undefined, as for a blocked 'bnpl' account.
  const figure = instalments
    ? `${instalments.paid}/${instalments.total}`
    : amount && `${amount.label} ${amount.value ?? '—'}`;
  // 'fine' means no more than that there are no chips: a written-off loan reads 'fine' too. After
  // the arrow the footer comes first, and the alert's text is read only where there is no footer,
  // as on a finished contract.
  const state = chips.map(({ text }) => text).join('+') || 'fine';
  return `${state}: ${figure ?? 'nothing'} → ${footer ?? alert?.text ?? 'nothing'}`;
}

type Account = Situation<RevolvingContractOverviewDetail>;
/**
 * Both constants are spread into rows together with other overrides, for instance to see which
 * chip wins when a card is blocked and closing at once.
 */
const blocked = { isBlocked: true } as const;
const closing = { accountStatus: 'pendingClose', isTerminated: true } as const;

// An overdue loan swaps its instalment count for the amount due. Missing counts read 0/0 and still
// lead to 'due', so equal counts alone don't mean 'allSet'. On a written-off loan the overdue chip
// disappears, and repaymentEligible decides between 'repay' and 'contactUs'.
test.each<[Situation<LoanContractOverviewItem>, string]>([
  [{}, 'fine: 3/12 → due'],
  [{ contractStatus: 'signed', paidInstalmentsCount: 0 }, 'activating: 0/12 → due'],
  [{ isOverdue: true }, 'overdue: totalDueAmount 50 → repay'],
  [{ paidInstalmentsCount: 12 }, 'fine: 12/12 → allSet'],
  [{ paidInstalmentsCount: undefined, totalInstalmentsCount: undefined }, 'fine: 0/0 → due'],
  [{ contractStatus: 'paidOff' }, 'fine: totalDueAmount 50 → contactUs'],
  [{ contractStatus: 'writtenOff', isOverdue: true }, 'fine: totalDueAmount 50 → contactUs'],
  [
    { contractStatus: 'writtenOff', isOverdue: true, repaymentEligible: true },
    'fine: totalDueAmount 50 → repay',
  ],
  [{ contractStatus: 'finished' }, 'fine: nothing → loanSuccessfullyClosed'],
  [{ contractStatus: 'sold' }, 'fine: nothing → loanSold'],
])('a loan %o', (situation, look) => expect(read(testLoan('cash', situation))).toBe(look));

/**
 * The situation is spread last, so a creditCardData in it would replace the first argument.
 */
const cardOf = (creditCardData: CreditCardData, situation: Account = {}) =>
  testAccount('creditCard', { creditCardData, ...situation });

// Being overdue brings the 'repay' button only together with repaymentEligible, whereas a
// COLLECTION block brings it without. The kind of block also picks the chip: LOST reads 'invalid'
// where BANK reads 'blocked'. Termination outranks a block, so a card that is both shows
// 'inTermination' alone.
test.each<[CreditCardData, Account, string]>([
  [{ cardStatus: 'active' }, {}, 'fine: availableBalance 300 → due'],
  [{ cardStatus: 'active' }, { isOverdue: true }, 'overdue: minimumAmountDue 50 → due'],
  [
    { cardStatus: 'active' },
    { isOverdue: true, repaymentEligible: true },
    'overdue: minimumAmountDue 50 → repay',
  ],
  [{ cardStatus: 'inactive', readyForActivation: true }, {}, 'inactive: availableBalance 300 → activateCard'],
  [{ cardStatus: 'renewed' }, {}, 'expired: availableBalance 300 → activateCard'],
  [{ cardStatus: 'active', readyForActivation: true }, {}, 'fine: availableBalance 300 → activateCard'],
  [
    { cardStatus: 'blocked', activeBlock: 'customer' },
    blocked,
    'blocked: availableBalance 300 → unblockCard',
  ],
  [{ cardStatus: 'blocked', activeBlock: 'COLLECTION' }, blocked, 'blocked: minimumAmountDue 50 → repay'],
  [{ cardStatus: 'blocked', activeBlock: 'BANK' }, blocked, 'blocked: availableBalance 300 → contactUs'],
  [{ cardStatus: 'blocked', activeBlock: 'LOST' }, blocked, 'invalid: availableBalance 300 → contactUs'],
  [{ cardStatus: 'blocked' }, blocked, 'blocked: availableBalance 300 → contactUs'],
  [{ cardStatus: 'cancelled' }, {}, 'invalid: availableBalance 300 → contactUs'],
  [{ cardStatus: 'cancelled' }, closing, 'inTermination: availableBalance 300 → contactUs'],
  [
    { cardStatus: 'cancelled' },
    { ...closing, ...blocked, isOverdue: true },
    'inTermination: minimumAmountDue 50 → repay',
  ],
  [
    { cardStatus: 'active' },
    { contractStatus: 'paidOff', repaymentEligible: true },
    'fine: availableBalance 300 → repay',
  ],
  [{ cardStatus: 'active' }, { contractStatus: 'writtenOff' }, 'fine: availableBalance 300 → contactUs'],
  [{ cardStatus: 'active' }, { contractStatus: 'finished' }, 'fine: nothing → loanSuccessfullyClosed'],
])('a credit card %o on a contract %o', (card, situation, look) =>
  expect(read(cardOf(card, situation))).toBe(look),
);

// The card here is inactive, so the flag for renewal must leave its button alone and only the flag
// for inactive cards may remove it. The patterns are anchored at the end because just the part
// after the arrow matters; 'nothing' there means neither a footer nor an alert.
test('where the app may not activate a card, it does not offer to', () => {
  const card = cardOf({ cardStatus: 'inactive', readyForActivation: true });
  expect(read(card, 'us_93114_cc_disable_activation_renewal')).toMatch(/activateCard$/);
  expect(read(card, 'us_93114_cc_disable_activation_inactive')).toMatch(/nothing$/);
});

/**
 * Exactly one day after now, near enough for 'bnpl' to read 'upcoming'. The rows using it also
 * show that a due amount of zero removes that chip and that being overdue replaces it.
 */
const tomorrow = parseDateTime('2026-05-11T00:00:00Z');

// The same situation can read differently by product. An overdue 'vastro' account needs
// repaymentEligible for 'repay', while an overdue 'bnpl' one gets it without. A paid-off 'emi'
// contract carries the 'overdue' chip though isOverdue isn't set, and its footer turns from
// 'contactUs' to 'due' once repaymentEligible is explicitly false.
test.each<[RevolvingProduct, Account, string]>([
  ['vastro', {}, 'fine: availableShoppingLimit 300 → due'],
  ['vastro', { isOverdue: true }, 'overdue: minimumAmountDue 50 → due'],
  ['vastro', { isOverdue: true, repaymentEligible: true }, 'overdue: minimumAmountDue 50 → repay'],
  [
    'vastro',
    { ...blocked, cardBlockType: 'activationControl' },
    'activating: availableShoppingLimit 300 → vastroCardActivating',
  ],
  [
    'vastro',
    { ...blocked, cardBlockType: 'collection', repaymentEligible: true },
    'blocked: minimumAmountDue 50 → repay',
  ],
  ['vastro', { ...blocked, cardBlockType: 'lostPhone' }, 'blocked: availableShoppingLimit 300 → contactUs'],
  [
    'vastro',
    { ...blocked, cardBlockType: 'suspectedCustomerFraud' },
    'blocked: availableShoppingLimit 300 → vastroInBlockFraudCard',
  ],
  ['bnpl', {}, 'fine: availableShoppingValue 300 → due'],
  ['bnpl', { dueDate: tomorrow }, 'upcoming: availableShoppingValue 300 → due'],
  ['bnpl', { dueDate: tomorrow, dueAmount: new Decimal(0) }, 'fine: availableShoppingValue 300 → due'],
  ['bnpl', { dueDate: tomorrow, isOverdue: true }, 'overdue: dueAmount 50 → repay'],
  ['bnpl', blocked, 'blocked: availableShoppingValue — → due'],
  ['bnpl', closing, 'inTermination: availableShoppingValue — → payAmountHotline'],
  ['bnpl', { ...closing, dueAmount: new Decimal(0) }, 'inTermination: dueAmount 0 → accountWillBeClosed'],
  ['bnpl', { contractStatus: 'paidOff' }, 'inTermination: dueAmount 50 → repay'],
  [
    'bnpl',
    { contractStatus: 'paidOff', isOverdue: true, repaymentEligible: false },
    'overdue: dueAmount 50 → due',
  ],
  ['lumar', {}, 'fine: availableBalance 300 → due'],
  ['lumar', { contractStatus: 'signed' }, 'activating: availableBalance 300 → due'],
  ['lumar', { ...blocked, isOverdue: true }, 'blocked: totalDueAmount 50 → repay'],
  ['lumar', { isTerminated: true }, 'inTermination: availableBalance 300 → contactUs'],
  ['emi', { contractStatus: 'paidOff' }, 'overdue: availableBalance 300 → contactUs'],
  ['emi', { contractStatus: 'paidOff', repaymentEligible: false }, 'overdue: availableBalance 300 → due'],
  ['emi', { contractStatus: 'finished' }, 'fine: nothing → loanSuccessfullyClosed'],
])('%s %o', (product, situation, look) => expect(read(testAccount(product, situation))).toBe(look));

// An undefined look is what makes the first-generation overview draw no card for this product.
test('accounts to pay later from came after these cards', () => {
  expect(read(testAccount('payLater'))).toBeUndefined();
});
