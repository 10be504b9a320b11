/*
 * Describes the Pellor card to the code that products share: its flags, texts, test keys, screens,
 * tracking names and back-end calls. Shared code reads the plain values and calls the functions
 * when it needs a title, has to open the card or start a repayment. The satisfies clause checks
 * the record against ProductRecord without widening it, so the literal names stay visible to the
 * type checker.
 */
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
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
import { pellorBlue } from './pellorBlue.ts';

/** The Pellor card. */
export const emi = {
  flag: 'tiro.user.home.financial.emi',
  signedFlag: 'us_18838_emi_signed_state',
  place: 1,
  // Being a function, this looks the text up when it is asked for, not when the module loads.
  title: () => L10nTiroSelfService.pellorCard,
  picture: 'phone',
  // The shared chip keys are spread last, so they would win over a key of the same name above
  // them.
  testKeys: () => ({
    card: '__emiOverviewTile__',
    repay: '__EmiCardRepayment__',
    contactUs: '__EmiCardContactUs__',
    ...chipKeys,
  }),
  financialCard: describeFinancialCard('emi'),
  productCard: describeProductCard('activatingYourPellorCard'),
  // The flag is read at each opening, not once at start, so the choice between the two detail
  // screens follows the value cached at that moment. The cached read is synchronous, so navigation
  // needn't wait for it.
  open: (core, contractNumber) => {
    const isNew = core.di.get(IFeatureFlagRepository).isEnabledCached('us_55176_pellor_redesign');
    openDetail(isNew ? SelfServiceScreens.PellorDetailScreen : SelfServiceScreens.PellorDetailScreenOld)(
      core,
      contractNumber,
    );
  },
  repay: repayAccount(({ navigator }, accountNumber) => {
    // The account number is all that the screen is given, just as when repaying from the page of a
    // purchase.
    void navigator.pushTyped(SelfServiceScreens.InstallmentDetailScreen, { arguments: { accountNumber } });
  }),
  links: { detail: SelfServiceScreens.PellorDetailScreen },
  analytics: {
    type: 'EmiLoan',
    card: 'emicard',
    documents: 'your_emi_document',
    onOpen: (_, app) =>
      app.trackClickEvent({ category: 'user_action_dashboard', label: 'pellor_card_overview' }),
    onRepay: (_, app) => app.trackClickEvent({ category: 'user_action_dashboard', label: 'payment_due_in' }),
  },
  // The import is dynamic, so emiCalls.ts is loaded when the calls are first asked for. Later
  // calls reuse the loaded module but build a new set of calls.
  calls: async (locator: ServiceLocator) => (await import('./emiCalls.ts')).emiCalls(locator),
  documents: {
    detail: SelfServiceScreens.PellorContractsDetailScreen,
    listName: 'pellor_contractual_documents',
    detailName: 'pellor_contracts_detail',
    events: {
      used: 'user_action_pellor_loan_document',
      shown: ['item_impression_pellor_overview', 'pellor_detailed_document'],
      leftList: 'pellor_loan_documents',
      leftDocument: 'pellor_loan_document_dtls',
    },
    barColor: pellorBlue,
  },
  statements: {
    document: SelfServiceScreens.PellorStatementsDetailScreen,
    listName: 'pellor_statements',
    documentName: 'pellor_statements_detail',
  },
  noStatements: 'noGeneratedStatemensEmi',
} as const satisfies ProductRecord<'emi'>;
