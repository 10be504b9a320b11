/*
 * Checks which alerts an account gets and when it can be repaid. The table feeds card data and
 * account fields through testCardAccount into cardAlerts, and compares the texts joined by spaces.
 * The order of alerts therefore counts too, and an empty text means that there are none.
 */
import { expect, test } from 'vitest';
import { testCardAccount } from '../../../testing/testCardAccount.ts';
import type { CreditCardData, CreditCardOverviewDetailData } from '../CreditCardAccount.ts';
import { cardAlerts, mayRepay } from './cardAlerts.ts';

/**
 * Called without a reason, it stands for a block that the back-end does not explain; the table
 * expects the same text as for 'BANK'.
 */
const blocked = (activeBlock?: string): CreditCardData => ({ cardStatus: 'blocked', activeBlock });
/**
 * With a cancelled card this gives two alerts, the closing notice first. The last row also clears
 * overduePaymentAlert and loses the second one, so the permanent block depends on that field as
 * well.
 */
const closing = { accountStatus: 'pendingClose', isTerminated: true } as const;

test.each<[CreditCardData, Partial<CreditCardOverviewDetailData>, string]>([
  [{ cardStatus: 'active' }, {}, ''],
  [{ cardStatus: 'inactive', readyForActivation: true }, {}, 'creditCardIsInactive'],
  [{ cardStatus: 'active', readyForActivation: true }, {}, 'creditCardIsExpiredPcc'],
  [{ cardStatus: 'active', readyForActivation: true, isVirtual: true }, {}, 'creditCardIsExpiredVcc'],
  [{ cardStatus: 'renewed' }, {}, 'creditCardIsRenewed'],
  [blocked('collection'), {}, 'creditCardIsBlockedByCollection'],
  [blocked('CUSTOMER'), {}, 'creditCardIsBlockedByCustomer'],
  [blocked('BANK'), {}, 'creditCardIsBlockedByBank'],
  [blocked(), {}, 'creditCardIsBlockedByBank'],
  [blocked('LOST'), {}, 'creditCardIsCanceled'],
  [blocked('CUSTOMER'), { contractStatus: 'paidOff' }, ''],
  [{ cardStatus: 'cancelled' }, {}, 'creditCardIsCanceled'],
  [{ cardStatus: 'cancelled' }, closing, 'creditCardAccountPendingClose creditCardIsBlockedPermanent'],
  [
    { cardStatus: 'cancelled' },
    { ...closing, overduePaymentAlert: undefined },
    'creditCardAccountPendingClose',
  ],
])('a card %o on an account %o is told: %s', (card, situation, texts) => {
  const alerts = cardAlerts(testCardAccount(card, situation));
  expect(alerts.map(({ text }) => text).join(' ')).toBe(texts);
});

test('a card is paid for unless the lender says no, or nothing is left to pay', () => {
  const pays = (situation: Partial<CreditCardOverviewDetailData>) => mayRepay(testCardAccount({}, situation));
  expect([pays({}), pays({ repaymentEligible: true }), pays({ repaymentEligible: false })]).toEqual([
    true,
    true,
    false,
  ]);
  // An ended contract outweighs a yes from the lender.
  expect(pays({ contractStatus: 'finished', repaymentEligible: true })).toBe(false);
});
