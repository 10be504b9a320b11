// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts as callers see them. Plain texts are properties, and a text that needs a value is a
 * method. Edits by hand are lost when the script writes the file again, so a new text belongs in
 * the catalogues.
 */
interface Messages {
  readonly advancedFilterAppBarTitle: string;
  readonly advancedFilterApplyBtn: string;
  readonly advancedFilterClearBtn: string;
  readonly advancedFilterSectionCategoryTitle: string;
  readonly advancedFilterSectionDateCustom: string;
  /**
   * Keys are sorted by name, which is why ninety and sixty days come before ten and thirty. The
   * order says nothing about the order on a screen.
   */
  readonly advancedFilterSectionDateNinetydays: string;
  readonly advancedFilterSectionDateSixtydays: string;
  readonly advancedFilterSectionDateTendays: string;
  readonly advancedFilterSectionDateThirtydays: string;
  readonly advancedFilterSectionDateTitle: string;
  readonly advancedFilterSectionPaymentTypeTitle: string;
  readonly advancedFilterSectionPriceMaxAmt: string;
  readonly advancedFilterSectionPriceMaxAmtValidation: string;
  readonly advancedFilterSectionPriceMinAmt: string;
  readonly advancedFilterSectionPriceTitle: string;
  readonly advancedFilterSectionPriceTo: string;
  readonly advancedFilterSectionStatusFailed: string;
  readonly advancedFilterSectionStatusPending: string;
  readonly advancedFilterSectionStatusSuccess: string;
  readonly advancedFilterSectionStatusTitle: string;
  readonly backToPreviousPage: string;
  readonly billsPayment: string;
  readonly buyAgain: string;
  readonly buyAgainOrRepayBills: string;
  readonly buyAgainOrRepayBillsDescription: string;
  readonly continueBtnText: string;
  readonly creditCardPayment: string;
  readonly failed: string;
  readonly filterLabelAll: string;
  readonly filterLabelBills: string;
  readonly filterLabelLoads: string;
  readonly filterLabelOnlinePayment: string;
  readonly filterLabelQr: string;
  readonly generalErrorDescription: string;
  readonly generalErrorTitle: string;
  readonly howItWorks: string;
  readonly inReview: string;
  readonly loadPurchase: string;
  readonly noResultsFoundDescription: string;
  readonly noResultsFoundHeader: string;
  readonly noTransactionDescription: string;
  readonly noTransactionHeadingMessage: string;
  readonly onlinePayment: string;
  readonly pending: string;
  readonly qrPayment: string;
  readonly recentTransactions: string;
  readonly repayBill: string;
  /**
   * The one text with a value to fill in, so callers must call it with that value rather than read
   * it. Its name has to appear in `operations` below as well.
   */
  resultFoundCount(value1: Text): string;
  readonly retry: string;
  readonly retryFooterFailedMessage: string;
  readonly searchBoxHint: string;
  readonly success: string;
  readonly transactAgain: string;
  readonly tryAgain: string;
  readonly txnDetails: string;
  readonly txnDetailsBackToHomepage: string;
  readonly txnDetailsDateProcessed: string;
  readonly txnDetailsPaymentOption: string;
  readonly txnDetailsTotalAmt: string;
  readonly txnDetailsTxnAmt: string;
  readonly txnDetailsTxnDate: string;
  readonly txnDetailsTxnNo: string;
  readonly txnHistoryActivityScreenTitle: string;
  readonly txnHistoryFinancingTab: string;
  readonly txnHistoryScreenTitle: string;
  readonly txnHistoryTxnTab: string;
  readonly viewAll: string;
  readonly viewAllTransactions: string;
  readonly viewAllTransactionsDescription: string;
  readonly viewDetails: string;
  readonly viewTransactionDetails: string;
  readonly viewTransactionDetailsDescription: string;
  readonly walletTopUpPayment: string;
  readonly welcomeScreenHeading: string;
  readonly welcomeScreenSubHeading: string;
  readonly welcomeScreenToolbarTitle: string;
}

/**
 * The interface is gone at run time, so `operations` names again, as a string, the text that takes
 * a value. The two must agree: a name that stands in only one of them would be typed one way and
 * listed another.
 */
export const L10nTiroTransactionHistory = accessor<Messages>({
  package: 'tiro_transaction_history',
  operations: [
    'resultFoundCount',
  ],
  catalogues: {
    // Each catalogue has its own dynamic import, so a bundler can split them and a language need
    // not be loaded before it is asked for. The paths are written out in full because bundlers
    // resolve them while building.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // The Philippines have English alone, while the other three countries have a local language
    // beside it.
    en_PH: () => import('./en_PH.json'),
  },
});
