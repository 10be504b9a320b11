/*
 * Describes one product as a single record: its flags, texts, cards, routes, analytics names and
 * backend calls. It is mostly data, and the functions in it run only when the code that uses the
 * record calls them. The calls and the introduction are imported on demand, so loading this record
 * doesn't load them through these entries. The closing `satisfies` checks the record against the
 * product type while `as const` keeps the literal values.
 */
import type { ServiceLocator } from 'sarvo_core';
import { lazyWidget } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import {
  chipKeys,
  describeIndianAccount as describeFinancialCard,
} from '../../cards/first/describeIndianAccount.ts';
import { describeIndianAccount as describeProductCard } from '../../cards/second/describeIndianAccount.ts';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { openDetail } from '../openDetail.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { repayAccount } from '../repayAccount.ts';

/** The revolving credit line of India. */
export const lumar = {
  flag: 'tiro.user.home.financial.lumar',
  signedFlag: 'us_16943_lumar_signed_state',
  place: 2,
  // A function, so the text is looked up when it is asked for and not once when the module loads.
  title: () => L10nTiroSelfService.lumarLoanOverview,
  picture: 'coins',
  // The shared chip keys are spread last, so one with the same name would replace a key above it.
  testKeys: () => ({
    card: '__lumarOverviewTile__',
    repay: '__lumarOverviewRepayment__',
    contactUs: '__LumarCardContactUs__',
    ...chipKeys,
  }),
  financialCard: describeFinancialCard('lumar'),
  productCard: describeProductCard('activatingYourFlexibleCard'),
  open: openDetail(Screens.LumarOverviewScreen),
  repay: repayAccount(({ navigator }, _accountNumber, { contractInfo }) => {
    // The account number isn't needed here: the repayment screen works from `contractInfo` alone.
    void navigator.pushTyped(SelfServiceScreens.LumarRepayScreen, { arguments: { contractInfo } });
  }),
  links: {
    detail: Screens.LumarOverviewScreen,
    statements: SelfServiceScreens.LumarStatementsScreen,
    documents: Screens.LumarContractsScreenNew,
  },
  analytics: {
    type: 'LumarLoan',
    card: 'lumarcard',
    documents: 'your_lumar_document',
    // The first argument is ignored, so the same category and label are sent whatever is opened.
    onOpen: (_, app) =>
      app.trackClickEvent({ category: 'user_action_dashboard', label: 'lumar_card_overview' }),
  },
  // The import is awaited before the calls are built, so callers get a promise even after the
  // module has loaded.
  calls: async (locator: ServiceLocator) => (await import('./lumarCalls.ts')).lumarCalls(locator),
  documents: {
    detail: SelfServiceScreens.LumarContractsDetailScreenNew,
    listName: 'lumar_contractual_documents',
    detailName: 'lumar_contracts_detail',
    events: {
      used: 'user_action_lumar_document',
      shown: ['item_impression_lumar_overview', 'lumar_detailed_document'],
      leftList: 'lumar_loan_documents',
      leftDocument: 'lumar_loan_document_dtls',
      saved: ['item_impression_lumar_overview', 'lumar_documents'],
    },
  },
  statements: {
    document: SelfServiceScreens.LumarStatementsDetailScreen,
    listName: 'lumar_statements',
    documentName: 'lumar_statements_detail',
  },
  noStatements: 'noGeneratedStatemensLumar',
  introduction: {
    title: 'contractIntroLumarTitle',
    Content: lazyWidget(async () => (await import('./LumarIntroduction.tsx')).LumarIntroduction),
  },
} as const satisfies ProductRecord<'lumar'>;
