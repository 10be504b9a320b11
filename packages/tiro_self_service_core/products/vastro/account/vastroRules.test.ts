/*
 * Pins down which alerts a credit line gets and when it counts as in use. Each case changes a few
 * fields of the account that testVastro builds and compares the alert texts, joined by spaces, so
 * their order is tested too. An empty string stands for no alert at all.
 */
import { Decimal } from 'decimal.js';
import { expect, test } from 'vitest';
import { testVastro } from '../../../testing/testVastro.ts';
import type { VastroOverviewDetailData } from '../VastroAccount.ts';
import { isInUse, vastroAlerts } from './vastroRules.ts';

/**
 * Keeps the order of the reasons as given, so a case can list a weaker reason first and show that
 * the rule does not depend on position.
 */
const blockedFor = (...blockReasons: readonly string[]) => ({ isBlocked: true, blockReasons });

// Collection is written in lower case to show that reasons match in either case, and it silences
// the block alert that LOST_PHONE would bring. Fraud wins over LOST_PHONE, and activation wins
// over fraud.
test.each<[string, Partial<VastroOverviewDetailData>, string]>([
  ['in use', {}, ''],
  ['overspent', { availableLimit: new Decimal(-200_000) }, 'vastroOverspendingBanner'],
  ['overpaid', { availableLimit: new Decimal(15_000_000) }, 'vastroOverpayBanner'],
  ['overdue', { isOverdue: true }, 'vastroInBlockPermanent'],
  ['given to collection', blockedFor('collection', 'LOST_PHONE'), 'vastroInBlockPermanent'],
  ['given up', { accountStatus: 'paidOff' }, 'vastroInBlockPermanent'],
  ['paid back early', { accountStatus: 'paidOff', outstandingAmount: new Decimal(0) }, ''],
  ['suspicious', blockedFor('LOST_PHONE', 'SUSPECTED_CUSTOMER_FRAUD'), 'vastroInBlockFraud'],
  ['not open yet', blockedFor('ACTIVATION_CONTROL', 'SUSPECTED_CUSTOMER_FRAUD'), 'vastroInActivation'],
  ['blocked for a new reason', blockedFor('SOLAR_ECLIPSE'), 'vastroInBlockTemporary'],
  [
    'overdue and blocked',
    { ...blockedFor('SEIZURE'), isOverdue: true },
    'vastroInBlockPermanent vastroInBlockTemporary',
  ],
  ['paid and over', { contractStatus: 'finished', accountStatus: 'paidOff' }, ''],
])('who has a credit line that is %s reads why', (_name, state, texts) => {
  const alerts = vastroAlerts(testVastro(state));
  expect(alerts.map(({ text }) => text).join(' ')).toBe(texts);
});

// Each state departs from the default account in one field, so each of the three conditions in
// isInUse is tried alone.
test('a line that is signed can be used, one that is blocked or settled can not', () => {
  const states = [{ contractStatus: 'signed' }, { isBlocked: true }, { accountStatus: 'paidOff' }] as const;
  expect(states.map((state) => isInUse(testVastro(state)))).toEqual([true, false, false]);
});
