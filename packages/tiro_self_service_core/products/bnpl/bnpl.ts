/*
 * Describes the buy-now-pay-later product as a single record: its flag, texts, cards, screens,
 * repayment, tracking names and back-end calls. It holds values and functions for others to use
 * and starts nothing when loaded. The closing `as const satisfies` checks the record against
 * ProductRecord while keeping the literal types of its values.
 */
import type { ServiceLocator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { openDetail } from '../openDetail.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { repayByMethod } from '../repayAccount.ts';
import { financialCard } from './financialCard.ts';
import { productCard } from './productCard.ts';

/** Buy now, pay later. */
export const bnpl = {
  flag: 'us_64034_homepage_bnpl',
  // A function, so the text is looked up when it is asked for and not once when the module loads.
  title: () => L10nTiroSelfService.kivoPayLater,
  picture: 'bag',
  testKeys: () => ({
    card: '__bnplOverviewTile__',
    repay: '__bnplRepayment__',
    ChipBlocked__: '__bnplChiBlocked__',
  }),
  financialCard,
  productCard,
  open: openDetail(SelfServiceScreens.BnplDetailScreen),
  repay: repayByMethod('bnpl', 'accountStatus'),
  links: {
    detail: SelfServiceScreens.BnplDetailScreen,
    transactions: Screens.BnplTransactionsHistoryScreen,
    statements: SelfServiceScreens.BnplStatementsScreen,
    documents: SelfServiceScreens.BnplContractsScreen,
  },
  analytics: {
    type: 'BuyNowPayLater',
    card: 'bnplcard',
    dashboard: 'bnpl_dashboard',
    onOpen: (track) => track('bnplCardDashboard'),
    onRepay: (track) => track('bnplRepayClick'),
  },
  // The dynamic import keeps bnplCalls out of the initial load of this record, which is why
  // callers get a promise.
  calls: async (locator: ServiceLocator) => (await import('./bnplCalls.ts')).bnplCalls(locator),
  documents: {
    detail: SelfServiceScreens.BnplContractsDetailScreen,
    listName: 'bnpl_contractual_documents',
    detailName: 'bnpl_contracts_detail',
    tells: 'views',
  },
  statements: {
    document: SelfServiceScreens.BnplStatementsDetailScreen,
    listName: 'bnpl_statements',
    documentName: 'bnpl_statements_detail',
  },
} as const satisfies ProductRecord<'bnpl'>;
