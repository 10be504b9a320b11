/*
 * The single constant through which the package reaches pay-later: its texts, test keys, card
 * look, repayment and calls. `satisfies` checks it against `ProductRecord` while the literal types
 * stay.
 */
import type { ServiceLocator } from 'sarvo_core';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { repayByMethod } from '../repayAccount.ts';
import { productCard } from './productCard.ts';

/** An account to pay later from. */
export const payLater = {
  flag: 'us_74797_homepage_pay_later',
  // A function, so the text is looked up at each call and not once as the module loads.
  title: () => L10nTiroSelfService.productPayLater,
  picture: 'clock',
  testKeys: () => ({ card: '__payLaterOverviewTile__', repay: '__payLaterRepayment__' }),
  productCard,
  repay: repayByMethod('payLater', 'accountStatus'),
  analytics: { type: 'PayLater', dashboard: 'paylater_dashboard' },
  // Imported at the first call, so this record does not itself pull in the API module.
  calls: async (locator: ServiceLocator) => (await import('./payLaterCalls.ts')).payLaterCalls(locator),
} as const satisfies ProductRecord<'payLater'>;
