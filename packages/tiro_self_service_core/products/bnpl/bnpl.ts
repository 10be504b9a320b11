import type { ServiceLocator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { SelfServiceScreens } from '../../screens.ts';
import { openDetail } from '../openDetail.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { describePayLater } from '../payLater/productCard.ts';
import { repayByMethod } from '../repayAccount.ts';
import { describeBnpl as describeFinancialCard } from './financialCard.ts';
import { describeBnpl as describeProductCard } from './productCard.ts';

/** Buy now, pay later. */
export const bnpl = {
  flag: 'us_64034_homepage_bnpl',
  title: () => L10nTiroSelfService.kivoPayLater,
  picture: 'bag',
  testKeys: () => ({ card: '__bnplOverviewTile__', repay: '__bnplRepayment__' }),
  financialCard: describeFinancialCard,
  productCard: describeProductCard,
  open: openDetail(Screens.BnplDetailScreen),
  repay: repayByMethod('bnpl', 'accountStatus'),
  links: {
    detail: Screens.BnplDetailScreen,
    transactions: Screens.BnplTransactionsHistoryScreen,
    statements: Screens.BnplStatementsScreen,
    documents: Screens.BnplContractsScreen,
  },
  analytics: {
    type: 'BuyNowPayLater',
    card: 'bnplcard',
    dashboard: 'bnpl_dashboard',
    onOpen: ({ products }, contractNumber) => products.trackBnplCardDashboardClick(contractNumber),
    onRepay: ({ products }, contractNumber) => products.trackBnplRepayClick(contractNumber),
  },
  calls: async (locator: ServiceLocator) => (await import('./bnplCalls.ts')).bnplCalls(locator),
  statements: { document: SelfServiceScreens.BnplStatementsDetailScreen },
} as const satisfies ProductRecord<'bnpl'>;

/** An account to pay later from. */
export const payLater = {
  flag: 'us_74797_homepage_pay_later',
  title: () => L10nTiroSelfService.productPayLater,
  picture: 'clock',
  testKeys: () => ({ card: '__payLaterOverviewTile__', repay: '__payLaterRepayment__' }),
  productCard: describePayLater,
  open: openDetail(SelfServiceScreens.PaylaterOverviewScreen),
  repay: repayByMethod('payLater', 'accountStatus'),
  analytics: { type: 'PayLater', dashboard: 'paylater_dashboard' },
  calls: async (locator: ServiceLocator) =>
    (await import('../payLater/payLaterCalls.ts')).payLaterCalls(locator),
} as const satisfies ProductRecord<'payLater'>;
