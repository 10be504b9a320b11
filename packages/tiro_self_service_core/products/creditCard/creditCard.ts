/*
 * Gathers in one record what sets the credit card apart as a product: its flag, title, number,
 * screens, tracking names, calls and text keys. Most entries are plain names or references, while
 * the title, the test keys and the calls are functions that do their work when asked. Opening and
 * repaying come from the shared helpers openDetail and repayByMethod, set up here for this
 * product.
 */
import type { ServiceLocator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { openDetail } from '../openDetail.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { repayByMethod } from '../repayAccount.ts';
import { creditCardNumber } from './creditCardNumber.ts';
import { financialCard } from './financialCard.ts';
import { productCard } from './productCard.ts';

/**
 * `as const` keeps the exact names as types, and `satisfies` checks the record against
 * ProductRecord without widening them, as a type annotation would.
 */
export const creditCard = {
  flag: 'us_36888_homepage_credit_card',
  // A function, so that the text is read when it is needed; a plain value would be fixed when the
  // module loads.
  title: () => L10nTiroSelfService.creditCard,
  number: creditCardNumber,
  picture: 'card',
  testKeys: () => ({
    card: '__creditCardOverviewTile__',
    repay: '__creditCardRepayment__',
    contactUs: '__creditCardContactUs__',
    activateCard: '__creditCardActivateCard__',
    unblockCard: '__creditCardUnblock__',
    Graph_: '__creditCardHeaderImageGraph__',
  }),
  financialCard,
  productCard,
  open: openDetail(Screens.CreditCardDetailScreen),
  repay: repayByMethod('creditCard', 'contractStatus'),
  links: {
    detail: Screens.CreditCardDetailScreen,
    transactions: SelfServiceScreens.CreditCardTransactionHistoryV3Screen,
    statements: Screens.CreditCardStatementsScreen,
    documents: SelfServiceScreens.CreditCardContractsScreen,
  },
  analytics: {
    type: 'CreditCard',
    card: 'creditcard',
    dashboard: 'credit_card_dashboard',
    onOpen: (track) => track('creditCardDashboard'),
    // One press on repay sends two events, in this order.
    onRepay: (track) => {
      track('creditCardDashboardRepay');
      track('creditCardRepayClick');
    },
  },
  // The calls module is imported on first use, not together with this record. Later uses get the
  // same module, but each builds its calls anew from the locator. If the import fails, the promise
  // rejects.
  calls: async (locator: ServiceLocator) => (await import('./creditCardCalls.ts')).creditCardCalls(locator),
  documents: {
    detail: SelfServiceScreens.CreditCardContractsDetailScreen,
    listName: 'credit_card_contractual_documents',
    detailName: 'credit_card_contracts_detail',
    listEvent: 'screenViewCreditCardDashboard',
  },
  statements: {
    document: SelfServiceScreens.CreditCardStatementsDetailScreen,
    listName: 'credit_card_statements',
    documentName: 'credit_card_statements_detail',
  },
  bills: {
    detail: SelfServiceScreens.CreditCardBillAndStatementsDetailScreen,
    document: SelfServiceScreens.CreditCardBillAndStatementsDetailDocumentScreen,
    listName: 'credit_card_bill_and_statements',
    detailName: 'credit_card_bill_and_statements_detail',
    documentName: 'credit_card_bill_and_statements_detail_document',
  },
  noStatements: 'noGeneratedStatemensCreditCard',
  dueLabel: 'minimumAmountDue',
} as const satisfies ProductRecord<'creditCard'>;
