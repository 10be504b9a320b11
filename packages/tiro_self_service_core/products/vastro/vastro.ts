/*
 * Describes the Vastro product as one record that shared code can read: looks of its cards,
 * screens to open, names for tracking, calls and texts. The calls and the introduction are
 * imported on demand, so loading the record does not load them, while the two card functions come
 * with it at once. The satisfies clause checks the record against ProductRecord, and as const
 * keeps its strings as literal types.
 */
import type { ServiceLocator } from 'sarvo_core';
import { lazyWidget } from 'sarvo_ui';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { openDetail } from '../openDetail.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { repayByMethod } from '../repayAccount.ts';
import { financialCard } from './financialCard.ts';
import { productCard } from './productCard.ts';

/** The revolving credit line. */
export const vastro = {
  flag: 'us_38590_homepage_vastro',
  // A function, so the text is looked up when it is asked for and not while this module loads.
  title: () => L10nTiroSelfService.vastro,
  picture: 'wallet',
  testKeys: () => ({
    card: '__vastroOverviewTile__',
    repay: '__vastroRepayment__',
    contactUs: '__vastroContactUs__',
    ChipBlocked__: '__vastroChiBlocked__',
    ChipOverdue__: '__vastroChipOverue__',
  }),
  financialCard,
  productCard,
  open: openDetail(SelfServiceScreens.VastroDetailScreen),
  repay: repayByMethod('vastro', 'accountStatus'),
  links: {
    detail: SelfServiceScreens.VastroDetailScreen,
    transactions: SelfServiceScreens.VastroTransactionsHistoryScreen,
    statements: SelfServiceScreens.VastroBillAndStatementsScreen,
    documents: SelfServiceScreens.VastroContractsScreen,
  },
  analytics: {
    type: 'Vastro',
    card: 'vastrocard',
    dashboard: 'vastro_dashboard',
    // One repayment click sends two events; only the second carries a product type.
    onRepay: (track) => {
      track('financialCardRepayClick');
      track('bnplRepayClick', {}, { cd_product_type: 'BuyNowPayLater' });
    },
  },
  // Imports the module on the first call and binds its functions to the given locator.
  calls: async (locator: ServiceLocator) => (await import('./vastroCalls.ts')).vastroCalls(locator),
  documents: {
    detail: SelfServiceScreens.VastroContractsDetailScreen,
    listName: 'vastro_contractual_documents',
    detailName: 'vastro_contracts_detail',
    tells: 'nothing',
  },
  bills: {
    detail: SelfServiceScreens.VastroBillAndStatementsDetailScreen,
    document: SelfServiceScreens.VastroBillAndStatementsDetailDocumentScreen,
    listName: 'vastro_statements',
    detailName: 'vastro_bill_and_statements_detail',
    documentName: 'vastro_bill_and_statements_detail_document',
  },
  noStatements: 'noGeneratedStatemensVastro',
  dueLabel: 'minimumAmountDue',
  introduction: {
    title: 'vastro',
    flag: 'us_58856_vastro_intro',
    Content: lazyWidget(async () => (await import('./VastroIntroduction.tsx')).VastroIntroduction),
  },
} as const satisfies ProductRecord<'vastro'>;
