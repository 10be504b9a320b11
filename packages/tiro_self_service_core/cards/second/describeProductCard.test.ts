/*
 * Checks which look each product's card gets, with one table for loans, one for credit cards and
 * one for the other revolving products. Each row changes a few fields of a test contract; `read`
 * sends the card through `describeProductCard` and folds the look into one line of text, which the
 * row compares as a whole. A part that appears or vanishes by mistake therefore fails the row,
 * even if the alert and button are right.
 */
import { expect, test } from 'vitest';
import type {
  LoanContractOverviewItem,
  RevolvingContractOverviewDetail,
} from '../../overview/ContractOverview.ts';
import type { CreditCardData } from '../../products/creditCard/CreditCardAccount.ts';
import type { FinancialCardState, RevolvingProduct } from '../../products/FinancialCardState.ts';
import { type Situation, testAccount, testLoan } from '../../testing/testCards.ts';
import { describeProductCard } from '../productFacts.ts';

/** "overdueAmount → repay": what the card shows, from the top, and its button. */
function read(card: FinancialCardState, ...flags: readonly string[]): string {
  // Flags are off unless a test names them, and the clock stands at 0, so no result depends on the
  // day of the run.
  const look = describeProductCard(card, { isOn: (flag) => flags.includes(flag), now: 0 });
  const { limit, instalments, alert, hasDue, button } = look;
  // Parts that the look leaves out are falsy here and get filtered away below. A healthy account
  // with 300 left at a share of 0.3 reads "300 free (0.3), due".
  const shown = [
    limit && `${limit.free} free (${limit.share})`,
    instalments && `${instalments.paid}/${instalments.total}`,
    alert?.text,
    hasDue && 'due',
  ];
  // Both sides fall back to the word "nothing", so an empty look reads "nothing → nothing" and not
  // as an empty string.
  return `${shown.filter(Boolean).join(', ') || 'nothing'} → ${button ?? 'nothing'}`;
}

/**
 * The constants below are partial contracts that rows spread together; where two set the same
 * field, the later one wins.
 */
type Account = Situation<RevolvingContractOverviewDetail>;
const blocked = { isBlocked: true } as const;
/**
 * Sets the account status as well as the termination. The `emi` rows also use `isTerminated`
 * alone, because the status changes the result: with `overdue`, `closing` gives
 * `accountInTerminationPay`, but termination alone gives `overdueAmount`.
 */
const closing = { accountStatus: 'pendingClose', isTerminated: true } as const;
const overdue = { isOverdue: true } as const;
const eligible = { repaymentEligible: true } as const;
/**
 * An explicit false is not the same as a missing field: an overdue loan offers to repay when the
 * field is missing, but not when it is false.
 */
const ineligible = { repaymentEligible: false } as const;

// Eligibility left out reads differently by status: an overdue loan still offers `repay`, while a
// paid-off one with a debt sends the customer to `contactUs`. Paid off with `isOverdue` undefined
// shows nothing at all, so unknown is kept apart from not overdue.
test.each<[Situation<LoanContractOverviewItem>, string]>([
  [{}, '3/12, due → nothing'],
  [{ contractStatus: 'signed' }, 'celActivateAlert, due → nothing'],
  [{ ...overdue, ...eligible }, 'overdueAmount → repay'],
  // The back-end says nothing of it where payments are not split.
  [overdue, 'overdueAmount → repay'],
  [{ ...overdue, ...ineligible }, 'overdueAmount, due → nothing'],
  [{ contractStatus: 'paidOff' }, 'nothing → contactUs'],
  [{ contractStatus: 'paidOff', ...overdue, ...eligible }, 'overdueAmount → repay'],
  [{ contractStatus: 'paidOff', ...overdue }, 'overdueAmount → contactUs'],
  [{ contractStatus: 'paidOff', isOverdue: undefined }, 'nothing → nothing'],
  [{ contractStatus: 'finished' }, '3/12, celFinishedAlert → nothing'],
  [{ contractStatus: 'sold' }, 'loanSold → nothing'],
])('a loan %o', (situation, look) => expect(read(testLoan('mobile', situation))).toBe(look));

/**
 * The situation is spread last, so a row could replace the card data as well.
 */
const cardOf = (creditCardData: CreditCardData, situation: Account = {}) =>
  testAccount('creditCard', { creditCardData, ...situation });

// The kind of block is matched in either case: `collection` and `COLLECTION` lead to the same
// rule, and eligibility alone decides between `repay` and `contactUs`. Being ready for activation
// replaces the limit only on an inactive or renewed card; an active one keeps it and just gains
// the button.
test.each<[CreditCardData, Account, string]>([
  [{ cardStatus: 'active' }, {}, '300 free (0.3), due → nothing'],
  [{ cardStatus: 'active' }, overdue, 'overdueAmount, due → nothing'],
  [{ cardStatus: 'active' }, { ...overdue, ...eligible }, 'overdueAmount, due → repay'],
  [{ cardStatus: 'inactive', readyForActivation: true }, {}, 'creditCardActiovationAlert → activateCard'],
  [{ cardStatus: 'renewed', readyForActivation: true }, {}, 'creditCardExpiredAlert → activateCard'],
  [{ cardStatus: 'renewed' }, {}, '300 free (0.3), due → nothing'],
  [{ cardStatus: 'active', readyForActivation: true }, {}, '300 free (0.3), due → activateCard'],
  [
    { cardStatus: 'blocked', activeBlock: 'CUSTOMER' },
    blocked,
    'creditCardBlockedRequestAlert → unblockCard',
  ],
  [{ cardStatus: 'blocked', activeBlock: 'collection' }, eligible, 'creditCardBlockedOverdueAlert → repay'],
  [{ cardStatus: 'blocked', activeBlock: 'COLLECTION' }, {}, 'creditCardBlockedAccAlert → contactUs'],
  [{ cardStatus: 'blocked', activeBlock: 'STOLEN' }, {}, 'creditCardBlockedSecurityAlert → contactUs'],
  [{ cardStatus: 'cancelled' }, closing, 'creditCardTerminatedAlert → contactUs'],
  [
    { cardStatus: 'cancelled' },
    { ...closing, ...blocked, ...overdue, ...eligible },
    'creditCardTerminatedPayAlert → repay',
  ],
  [{}, { contractStatus: 'paidOff', ...eligible }, 'creditCardTotalAmountDueAlert → repay'],
  [{}, { contractStatus: 'writtenOff' }, 'creditCardTotalAmountDueAlert → contactUs'],
  [{}, { contractStatus: 'finished' }, 'creditCardFinishedAlert → nothing'],
])('a credit card %o on a contract %o', (card, situation, look) =>
  expect(read(cardOf(card, situation))).toBe(look),
);

// The table above has the same card without the flag, where it offers `activateCard`.
test('where the app may not activate a card, it does not offer to', () => {
  const card = cardOf({ cardStatus: 'active', readyForActivation: true });
  // Only the end of the text is matched, so this test says nothing about the limit or the due
  // date.
  expect(read(card, 'us_93114_cc_disable_activation_active')).toMatch(/nothing$/);
});

// Products read a missing eligibility in their own way: overdue `vastro` offers `repay` only when
// it is true, `bnpl` unless it is false. A `cardBlockType` counts only together with `isBlocked`,
// as the two `lostPhone` rows show, and `activationControl` keeps the limit in view although the
// account is blocked. Without a credit limit the share is 0, not a failed division.
test.each<[RevolvingProduct, Account, string]>([
  ['vastro', {}, '300 free (0.3), due → nothing'],
  ['vastro', { creditLimit: undefined }, '300 free (0), due → nothing'],
  ['vastro', { ...overdue, ...eligible }, 'overdueAmount → repay'],
  ['vastro', overdue, 'overdueAmount, due → nothing'],
  ['vastro', { ...blocked, ...eligible, cardBlockType: 'collection' }, 'accountHasBeenBlockedPay → repay'],
  ['vastro', { ...blocked, cardBlockType: 'collection' }, 'accountHasBeenBlocked, due → nothing'],
  ['vastro', { ...blocked, cardBlockType: 'lostPhone' }, 'accountHasBeenBlocked → contactUs'],
  [
    'vastro',
    { ...blocked, cardBlockType: 'activationControl' },
    '300 free (0.3), vastroWaitingActivation → nothing',
  ],
  ['vastro', { cardBlockType: 'lostPhone' }, '300 free (0.3), due → nothing'],
  ['bnpl', {}, '300 free (0.3), due → nothing'],
  ['bnpl', overdue, 'overdueAmount → repay'],
  ['bnpl', { ...overdue, ...ineligible }, 'overdueAmount, due → nothing'],
  ['bnpl', blocked, 'bnplInBlocked, due → nothing'],
  ['bnpl', closing, 'accountWillBeClosed → nothing'],
  ['bnpl', { ...closing, ...blocked, ...overdue, ...eligible }, 'payAmountHotline → nothing'],
  ['bnpl', { contractStatus: 'paidOff', ...eligible }, 'bnplInTermination → repay'],
  ['bnpl', { contractStatus: 'paidOff', ...ineligible }, 'bnplInTermination → nothing'],
  ['payLater', {}, '300 free (0.3), due → nothing'],
  ['payLater', { ...overdue, ...eligible }, 'overdueAmount → repay'],
  ['payLater', { ...overdue, ...blocked, ...eligible }, 'bnplInBlocked → nothing'],
  ['lumar', {}, '300 free (0.3), due → nothing'],
  ['lumar', { contractStatus: 'signed' }, 'activatingYourFlexibleCard, due → nothing'],
  ['emi', { contractStatus: 'signed' }, 'activatingYourPellorCard, due → nothing'],
  ['emi', { isTerminated: true, ...overdue }, 'overdueAmount → repay'],
  ['emi', { ...closing, ...overdue }, 'accountInTerminationPay → repay'],
  ['emi', closing, 'accountInTermination → contactUs'],
  ['emi', { isTerminated: true }, 'accountInTermination, due → contactUs'],
  ['emi', { ...blocked, ...overdue }, 'accountHasBeenBlockedPay → repay'],
  ['emi', { contractStatus: 'finished' }, 'loanSuccessfullyClosed → nothing'],
])('%s %o', (product, situation, look) => expect(read(testAccount(product, situation))).toBe(look));
