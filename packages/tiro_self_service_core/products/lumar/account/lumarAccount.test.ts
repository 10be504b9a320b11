/*
 * Pins down which alerts a credit line shows, and in which order, for the states that matter.
 */
import { expect, test } from 'vitest';
import { type LumarAccount, lumarAlerts } from './lumarAccount.ts';

// The rows with several flags settle precedence: signed hides a block, terminated replaces
// blocked, and finished silences them all.
test.each<[string, Partial<LumarAccount>, readonly string[]]>([
  ['in use', {}, []],
  [
    'waiting for the lender',
    { contractStatus: 'signed', isBlocked: true },
    ['lumarDetailPendingNotification'],
  ],
  ['late', { lastMonthBillPaymentState: 'overdue' }, ['lumarDetailOverdueNotification']],
  ['blocked', { isBlocked: true }, ['lumarDetailBlockedNotification']],
  [
    'late, blocked and terminated',
    { lastMonthBillPaymentState: 'overdue', isBlocked: true, isTerminated: true },
    ['lumarDetailOverdueNotification', 'lumarDetailTerminatedNotification'],
  ],
  ['paid back', { contractStatus: 'finished', isTerminated: true }, []],
])('a credit line that is %s', (_, changes, texts) => {
  // The changes are spread last, so they override the active, untroubled account each row starts
  // from.
  const account: LumarAccount = { contractStatus: 'active', overduePaymentAlert: false, ...changes };
  expect(lumarAlerts(account).map(({ text }) => text)).toEqual(texts);
});
