/*
 * Tables that turn the name of a tracking call into the row of category, label and event to send.
 * Nothing is sent from here: the imports are types alone, so the module is plain data for whatever
 * builds the calls. Rows shared by several kinds of contract stand in one table, and those bound
 * to one kind stand under that kind in the other. A view's label often comes back as the category
 * of the clicks on that screen: `rel_bill` is the label of its "screen_view" row and the category
 * of its `view_bill_statement` click. Position gives each member its meaning, so the order within
 * a row matters.
 */
import type { SarvoEvent } from 'sarvo_shared_core';
import type { ContractType } from 'tiro_domain';

/** Events of the category "screen_view" are views, the others clicks unless told otherwise. */
export type EventRow = readonly [
  category: string,
  label: string,
  event: SarvoEvent,
  action?: 'check' | 'enter',
];

/**
 * Used with `satisfies` and not as an annotation: the rows are checked, yet the constants keep
 * their exact keys and literals, which code that derives types from them can use. Annotated with
 * this type, the keys would widen to `string`. The rows have to be readonly here, since `as const`
 * makes readonly tuples that a mutable type would refuse. Neither the event nor category and label
 * identify a row: the `vastro` rows share one event, and two `creditCard` rows are both
 * `credit_card_dashboard` with `repay` and differ only in the event. Under `productEvents`,
 * `Partial` lets a contract type go without a table, while a key that is no contract type fails to
 * compile.
 */
type EventTable = Readonly<Record<string, EventRow>>;

/** Told with the kind of contract that they are about. */
export const contractEvents = {
  trackFinancialCardView: ['screen_view', 'hp_financial_tile', 'screenViewFinancialCards'],
  trackFinancialCardClick: ['hp_financial_tile', 'dashboard', 'screenViewFinancialCards'],
  trackFinancialCardRepayClick: ['hp_financial_tile', 'repay', 'creditCardRepay'],
  trackCelDashboardScreenview: ['screen_view', 'cel_dashboard', 'screenViewCelDashboard'],
  trackCelDashboardPaymentReminder: ['cel_dashboard', 'payment_reminder', 'screenViewCelDashboard'],
  trackCelRepay: ['cel_dashboard', 'repay', 'celRepay'],
  trackRelBillScreenView: ['screen_view', 'rel_bill', 'screenViewRelBill'],
  trackRelBillClick: ['rel_bill', 'view_bill_statement', 'relBillClick'],
  trackRelStatementScreenView: ['screen_view', 'rel_statement', 'screenViewRelStatement'],
  trackRelStatementMonthScreenView: ['screen_view', 'rel_statement_month', 'screenViewRelStatementMonth'],
  trackRelStatementMonthDownloadClick: ['rel_statement', 'download', 'relStatementMonthDownloadClick'],
  trackRelCelContractualDocumentScreenView: [
    'screen_view',
    'rel_cel_contractual_document',
    'celRelContractualDocumentScreenView',
  ],
  trackRelCelContractualDocumentDownload: [
    'rel_cel_contractual_document',
    'download',
    'celRelContractualDocumentDownload',
  ],
  trackRelCelOnboardingScreenView: ['screen_view', 'rel_cel_onboarding', 'relCelOnboaringScreenView'],
  trackRelCelDetailDocumentScreenView: [
    'screen_view',
    'rel_cel_detail_document',
    'celRelDetailDocumentScreenView',
  ],
  trackRelCelDetailDocumentClick: [
    'rel_cel_detail_document',
    'document',
    'celRelDetailDocumentDocumentClick',
  ],
} as const satisfies EventTable;

/** Each about one kind of contract. */
export const productEvents = {
  creditCard: {
    trackCreditCardDashboardScreenView: [
      'screen_view',
      'credit_card_dashboard',
      'screenViewCreditCardDashboard',
    ],
    trackCreditCardDashboardClick: ['hp_financial_tile', 'dashboard', 'creditCardDashboard'],
    trackCreditCardActivateCardClick: ['hp_financial_tile', 'activate_card', 'creditCardActivate'],
    trackCreditCardUnblockCardClick: ['hp_financial_tile', 'unblock_card', 'creditCardUnblock'],
    trackCreditCardDashboardRepayClick: ['credit_card_dashboard', 'repay', 'creditCardRepay'],
    trackCreditCarRepayCardsClick: ['credit_card_dashboard', 'repay', 'creditCardRepayClick'],
    trackCreditCardMonthlyStatementClick: [
      'credit_card_dashboard',
      'monthly_statement',
      'creditCardMontlyStatementClick',
    ],
    trackCreditCardDetailDocumentClick: [
      'credit_card_dashboard',
      'detail_document',
      'creditCardDetailDocumentClick',
    ],
    trackCreditViewTransactionHistoryClick: [
      'credit_card_dashboard',
      'view_transaction_history',
      'creditCardViewTransactionHistoryClick',
    ],
    trackCreditViewFlexibleTransactionAllClick: [
      'credit_card_dashboard',
      'view_flexible_installments',
      'creditCardViewFlexibleTransactionAllClick',
    ],
    trackCreditCardTransactionHistoryScreenView: [
      'screen_view',
      'credit_card_transaction_history',
      'screenViewCreditCardTransactionHistory',
    ],
    trackCreditCardTransactionDetailView: [
      'screen_view',
      'credit_card_transaction_detail',
      'creditCardTransactionDetailView',
    ],
    trackCreditCardTransactionDetailCancelClick: [
      'credit_card_transaction_detail',
      'cancel_installment',
      'creditCardTransactionDetailCancelClick',
    ],
    trackCreditCardTransactionDetailConvertClick: [
      'credit_card_transaction_detail',
      'convert_installment',
      'creditCardTransactionDetailConvertClick',
    ],
    trackCreditCardTransactionDetailScheduleClick: [
      'credit_card_transaction_installment_details',
      'view_installment_schedule',
      'creditCardTransactionDetailScheduleClick',
    ],
    trackCreditCardTransactionInstallmentScheduleView: [
      'screen_view',
      'credit_card_transaction_installment_schedule',
      'creditCardTransactionInstallmentScheduleView',
    ],
    trackCreditCardTransactionInstallmentScheduleClick: [
      'credit_card_transaction_installment_schedule',
      'installment_details',
      'creditCardTransactionInstallmentScheduleClick',
    ],
    trackCreditCardTransactionInstallmentScheduleDetailsView: [
      'screen_view',
      'credit_card_transaction_installment_details',
      'creditCardTransactionInstallmentScheduleDetailsView',
    ],
    trackCreditCardTransactionConvertEPPView: [
      'screen_view',
      'credit_card_transaction_convert_EPP',
      'creditCardTransactionConvertEPPView',
    ],
    trackCreditCardTransactionConvertEPPCheck: [
      'credit_card_transaction_convert_EPP',
      'TC_check',
      'creditCardTransactionConvertEPPCheck',
      'check',
    ],
    trackCreditCardTransactionConvertEPPTerms: [
      'credit_card_transaction_convert_EPP',
      'TC_view',
      'creditCardTransactionConvertEPPClickTerms',
    ],
    trackCreditCardTransactionConvertEPPClick: [
      'credit_card_transaction_convert_EPP',
      'confirm_EPP',
      'creditCardTransactionConvertEPPClick',
    ],
    trackCreditCardTransactionTCView: [
      'screen_view',
      'credit_card_transaction_TC',
      'creditCardTransactionTCView',
    ],
    trackCreditCardTransactionConvertOTPView: [
      'screen_view',
      'credit_card_transaction_OTP',
      'creditCardTransactionConvertOTPView',
    ],
    trackCreditCardTransactionConvertOTPEnter: [
      'credit_card_transaction_OTP',
      'filled',
      'creditCardTransactionConvertOTPEnter',
      'enter',
    ],
    trackCreditCardEPPSuccessfulView: [
      'screen_view',
      'credit_card_transaction_EPP_successful',
      'creditCardTransactionEPPSuccessfulView',
    ],
    trackCreditCardEPPSuccessfulClickOverview: [
      'credit_card_transaction_EPP_successful',
      'view_credit_card_dashboard',
      'creditCardTransactionEPPSuccessfulClickOverview',
    ],
    trackCreditCardEPPSuccessfulClickDetail: [
      'credit_card_transaction_EPP_successful',
      'view_installment_detail',
      'creditCardTransactionEPPSuccessfulClickDetail',
    ],
    trackCreditCardCancelEPPView: [
      'screen_view',
      'credit_card_transaction_cancel_EPP',
      'creditCardTransactionCancelEPPView',
    ],
    trackCreditCardCancelEPPCheck: [
      'credit_card_transaction_cancel_EPP',
      'TC_check',
      'creditCardTransactionCancelEPPCheck',
      'check',
    ],
    trackCreditCardCancelEPPClickTerms: [
      'credit_card_transaction_cancel_EPP',
      'TC_view',
      'creditCardTransactionCancelEPPClickTerms',
    ],
    trackCreditCardCancelEPPClick: [
      'credit_card_transaction_cancel_EPP',
      'confirm_cancel_EPP',
      'creditCardTransactionCancelEPPClick',
    ],
    trackCreditCardTransactionCancelOTPView: [
      'screen_view',
      'credit_card_transaction_OTP_cancel',
      'creditCardTransactionCancelOTPView',
    ],
    trackCreditCardTransactionCancelOTPEnter: [
      'credit_card_transaction_OTP',
      'filled',
      'creditCardTransactionCancelOTPEnter',
    ],
    trackCreditCardCancelEPPSuccessful: [
      'screen_view',
      'credit_card_transaction_EPP_cancellation_successful',
      'creditCardTransactionCancelEPPSuccessful',
    ],
    trackCreditCardCancelEPPClickDetail: [
      'credit_card_transaction_EPP_cancellation_successful',
      'view_loan_detail',
      'creditCardTransactionCancelEPPClickDetail',
    ],
  },
  bnpl: {
    trackBnplCardDashboardClick: ['hp_financial_tile', 'dashboard', 'bnplCardDashboard'],
    trackBnplRepayClick: ['bnpl_dashboard', 'repay', 'bnplRepayClick'],
    trackBnplDetailDocumentClick: ['bnpl_dashboard', 'detail_document', 'bnplDetailDocumentClick'],
    trackBnplInstallmentPlansClick: ['bnpl_dashboard', 'installment_plans', 'bnplInstallmentPlansClick'],
    trackBnplViewTransactionHistoryClick: [
      'bnpl_dashboard',
      'view_transaction_history',
      'bnplViewTeansacionHistoryClick',
    ],
    trackBnpTransactionHistoryClick: ['bnpl_transaction_history', 'view_installment', 'bnplRepayClick'],
    trackBnplInstallmentDetailsSubContractClick: [
      'bnpl_installment_details',
      'sub_contract',
      'bnplInstallmentDetailsSubContractClick',
    ],
    trackBnplTransactionInstallmentScheduleScreenView: [
      'screen_view',
      'bnpl_transaction_installment_schedule',
      'bnplTransactionInstallmentScheduleScreenView',
    ],
    trackBnplTransactionInstallmentScheduleClick: [
      'bnpl_transaction_installment_schedule',
      'installment_details',
      'bnplTransactionInstallmentScheduleClick',
    ],
  },
  vastro: {
    trackVastroScreenView: ['screen_view', 'vastro_dashboard', 'vastroEvents'],
    trackVastroDashboiardRepaymenClick: ['vastro_dashboard', 'repay', 'vastroEvents'],
    trackVastroViewTransactionHistoryClick: ['vastro_dashboard', 'view_transaction_history', 'vastroEvents'],
    trackVastroDetailDocumentClick: ['vastro_dashboard', 'detail_document', 'vastroEvents'],
    trackVastroHelpCenterClick: ['vastro_dashboard', 'help_center', 'vastroEvents'],
    trackVastroTransactionHistoryScreenView: ['screen_view', 'vastro_transaction_history', 'vastroEvents'],
    trackVastroTransactionDetailView: ['screen_view', 'vastro_transaction_detail', 'vastroEvents'],
  },
  mobile: {
    trackCelDetailDocument: ['cel_dashboard', 'detail_document', 'celDetailDocument'],
  },
} as const satisfies Partial<Record<ContractType, EventTable>>;
