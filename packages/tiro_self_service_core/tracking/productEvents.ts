/*
 * Holds the events of the self-service screens in three tables, grouped by category and keyed by
 * the name that callers pass to track. A plain string is just the label; an array gives the
 * action, the label and, in some rows, a third item with an event name other than the key. So
 * vastroRepayClick is a click on 'repay' in vastro_dashboard, told as 'vastroEvents' like the
 * other vastro rows. Rows under screen_view carry the screen in their label, and clicks can use
 * that same word as category: rel_bill is both. Braces mark a part that is given with the call.
 */
import { type EventOf, eventTable } from 'tiro_tracking';

/** What customers do with their products. Each event is told with the contract that it is about. */
export const productEvents = eventTable(
  {
    hp_financial_tile: {
      financialCardClick: ['click', 'dashboard', 'screenViewFinancialCards'],
      financialCardRepayClick: ['click', 'repay', 'creditCardRepay'],
      creditCardContactCustomService: 'contact_customer_service',
      creditCardDashboard: 'dashboard',
      creditCardActivate: 'activate_card',
      creditCardUnblock: 'unblock_card',
      bnplCardDashboard: 'dashboard',
    },
    screen_view: {
      financialCardView: ['view', 'hp_financial_tile', 'screenViewFinancialCards'],
      celDashboardView: ['view', 'cel_dashboard', 'screenViewCelDashboard'],
      screenViewRelBill: ['view', 'rel_bill'],
      screenViewRelStatement: ['view', 'rel_statement'],
      screenViewRelStatementMonth: ['view', 'rel_statement_month'],
      celRelContractualDocumentScreenView: ['view', 'rel_cel_contractual_document'],
      relCelOnboaringScreenView: ['view', 'rel_cel_onboarding'],
      celRelDetailDocumentScreenView: ['view', 'rel_cel_detail_document'],
      screenViewCreditCardDashboard: ['view', 'credit_card_dashboard'],
      screenViewCreditCardTransactionHistory: ['view', 'credit_card_transaction_history'],
      creditCardTransactionDetailView: ['view', 'credit_card_transaction_detail'],
      creditCardTransactionInstallmentScheduleView: ['view', 'credit_card_transaction_installment_schedule'],
      creditCardTransactionInstallmentScheduleDetailsView: [
        'view',
        'credit_card_transaction_installment_details',
      ],
      creditCardTransactionConvertEPPView: ['view', 'credit_card_transaction_convert_EPP'],
      creditCardTransactionTCView: ['view', 'credit_card_transaction_TC'],
      creditCardTransactionConvertOTPView: ['view', 'credit_card_transaction_OTP'],
      creditCardTransactionEPPSuccessfulView: ['view', 'credit_card_transaction_EPP_successful'],
      creditCardTransactionCancelEPPView: ['view', 'credit_card_transaction_cancel_EPP'],
      creditCardTransactionCancelOTPView: ['view', 'credit_card_transaction_OTP_cancel'],
      creditCardTransactionCancelEPPSuccessful: [
        'view',
        'credit_card_transaction_EPP_cancellation_successful',
      ],
      bnplTransactionInstallmentScheduleScreenView: ['view', 'bnpl_transaction_installment_schedule'],
      vastroDashboardView: ['view', 'vastro_dashboard', 'vastroEvents'],
      vastroTransactionHistoryView: ['view', 'vastro_transaction_history', 'vastroEvents'],
      vastroTransactionDetailView: ['view', 'vastro_transaction_detail', 'vastroEvents'],
    },
    cel_dashboard: {
      celDashboardPaymentReminder: ['click', 'payment_reminder', 'screenViewCelDashboard'],
      celRepay: 'repay',
      celDetailDocument: 'detail_document',
    },
    '{dashboard}': { relStatementClick: 'monthly_statement' },
    rel_bill: { relBillClick: 'view_bill_statement' },
    rel_statement: { relStatementMonthDownloadClick: 'download' },
    rel_cel_contractual_document: { celRelContractualDocumentDownload: 'download' },
    rel_cel_detail_document: { celRelDetailDocumentDocumentClick: 'document' },
    credit_card_dashboard: {
      creditCardDashboardRepay: ['click', 'repay', 'creditCardRepay'],
      creditCardRepayClick: 'repay',
      creditCardMontlyStatementClick: 'monthly_statement',
      creditCardDetailDocumentClick: 'detail_document',
      creditCardViewTransactionHistoryClick: 'view_transaction_history',
      creditCardViewFlexibleTransactionAllClick: 'view_flexible_installments',
    },
    credit_card_transaction_detail: {
      creditCardTransactionDetailCancelClick: 'cancel_installment',
      creditCardTransactionDetailConvertClick: 'convert_installment',
    },
    credit_card_transaction_installment_details: {
      creditCardTransactionDetailScheduleClick: 'view_installment_schedule',
    },
    credit_card_transaction_installment_schedule: {
      creditCardTransactionInstallmentScheduleClick: 'installment_details',
    },
    credit_card_transaction_convert_EPP: {
      creditCardTransactionConvertEPPClickTerms: 'TC_view',
      creditCardTransactionConvertEPPClick: 'confirm_EPP',
    },
    credit_card_transaction_OTP: {
      creditCardTransactionConvertOTPEnter: ['enter', 'filled'],
      creditCardTransactionCancelOTPEnter: 'filled',
    },
    credit_card_transaction_EPP_successful: {
      creditCardTransactionEPPSuccessfulClickOverview: 'view_credit_card_dashboard',
      creditCardTransactionEPPSuccessfulClickDetail: 'view_installment_detail',
    },
    credit_card_transaction_cancel_EPP: {
      creditCardTransactionCancelEPPClickTerms: 'TC_view',
      creditCardTransactionCancelEPPClick: 'confirm_cancel_EPP',
    },
    credit_card_transaction_EPP_cancellation_successful: {
      creditCardTransactionCancelEPPClickDetail: 'view_loan_detail',
    },
    bnpl_dashboard: {
      bnplRepayClick: 'repay',
      bnplDetailDocumentClick: 'detail_document',
      bnplInstallmentPlansClick: 'installment_plans',
      bnplViewTeansacionHistoryClick: 'view_transaction_history',
    },
    bnpl_transaction_history: {
      bnplTransactionHistoryClick: ['click', 'view_installment', 'bnplRepayClick'],
    },
    bnpl_installment_details: { bnplInstallmentDetailsSubContractClick: 'sub_contract' },
    bnpl_transaction_installment_schedule: {
      bnplTransactionInstallmentScheduleClick: 'installment_details',
    },
    vastro_dashboard: {
      vastroRepayClick: ['click', 'repay', 'vastroEvents'],
      vastroTransactionHistoryClick: ['click', 'view_transaction_history', 'vastroEvents'],
      vastroDetailDocumentClick: ['click', 'detail_document', 'vastroEvents'],
      vastroHelpCenterClick: ['click', 'help_center', 'vastroEvents'],
    },
  },
  { tells: ['Prop_user_type'] },
);

/**
 * The names that productTracking and useProductTracking accept. It is derived from the table, so a
 * new row can be used at once, and renaming a key makes calls with the old name fail to compile.
 * Callers give a name without its category, as in track('celRepay'), so a key must not stand under
 * two categories. Odd spellings such as creditCardMontlyStatementClick are part of the key and
 * have to be typed the same way by callers. Names from the two tables below are not included, so a
 * product's track does not take them.
 */
export type ProductEvent = EventOf<typeof productEvents>;

/** The same, but they say nothing of the customer. */
export const termsEvents = eventTable({
  credit_card_transaction_convert_EPP: { creditCardTransactionConvertEPPCheck: ['check', 'TC_check'] },
  credit_card_transaction_cancel_EPP: { creditCardTransactionCancelEPPCheck: ['check', 'TC_check'] },
});

/**
 * Stands apart from productEvents because a push message is not about a contract: there is no
 * product or contract number to tell, and no user property is listed either. The label is a
 * placeholder, so whoever sends the event has to give a value for type, just as StatementsScreen
 * gives a dashboard for relStatementClick. SelfServiceTrackingService sends an event of the same
 * name, category and action without this table, and there a message without a type gets the label
 * 'no_type'. A change to the name or category here does not reach that one.
 */
export const messageEvents = eventTable({
  notification: { htNotificationRefresh: ['enter', '{type}'] },
});
