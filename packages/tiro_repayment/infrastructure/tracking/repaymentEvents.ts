/*
 * Holds the fixed analytics events of repayment as plain data, from which the tracking service
 * makes its methods. The outer key is sent as the category, the inner key becomes the method's
 * name, and the row gives event, label and action. `trackOwnMainClickProceed`, for one, sends
 * 'repaymentOwnMainClickProceed' with the label 'proceed', the action 'click' and the category
 * 'repayment_for_own_main_screen'. Under `screen_view` it is the label that names the screen. The
 * category 'promise_to_pay_plan' is also written out in the service for its event with a number of
 * days, so the two must be changed together.
 */
import type { SarvoEvent } from 'sarvo_shared_core';

/**
 * One event as a tuple, in the order in which the service takes it apart. The action may only be
 * 'view' or 'enter', since leaving it out means 'click'. It also tells apart rows that share a
 * label: 'payment_amount_rel_custom' is sent once as 'enter' and once as a click. The tuple is
 * readonly because `as const` makes the table's rows readonly, and these wouldn't fit a mutable
 * type. Checking with `satisfies`, and not with a declared type, keeps the literal keys; with a
 * plain `Record<string, …>` the method names would widen to string, and a misspelt call would no
 * longer be caught.
 */
type EventRow = readonly [event: SarvoEvent, label: string, action?: 'view' | 'enter'];

/** By category: the screen on which it happens. Clicks, unless told otherwise. */
export const repaymentEvents = {
  repayment_for_own_main_screen: {
    trackOwnMainViewPaymentAmountRelPopupWarning: [
      'repaymentOwnMainViewRelPopupWarning',
      'payment_amount_rel_pop_up_warning',
      'view',
    ],
    trackOwnMainClickPaymentAmountRelPopupWarningEdit: [
      'repaymentOwnMainClickRelPopupWarningEdit',
      'payment_amount_rel_pop_up_warning_edit',
    ],
    trackOwnMainClickPaymentAmountRelPopupWarningContinue: [
      'repaymentOwnMainClickRelPopupWarningContinue',
      'payment_amount_rel_pop_up_warning_continue',
    ],
    trackOwnMainViewPaymentAmountCelPopupWarning: [
      'repaymentOwnMainViewCelPopupWarning',
      'payment_amount_cel_pop_up_warning',
      'view',
    ],
    trackOwnMainClickPaymentAmountCelPopupWarningEdit: [
      'repaymentOwnMainClickCelPopupWarningEdit',
      'payment_amount_cel_pop_up_warning_edit',
    ],
    trackOwnMainClickPaymentAmountCelPopupWarningContinue: [
      'repaymentOwnMainClickCelPopupWarningContinue',
      'payment_amount_cel_pop_up_warning_continue',
    ],
    trackOwnMainClickProceed: ['repaymentOwnMainClickProceed', 'proceed'],
    trackOwnMainClickPaymentMethodChange: [
      'repaymentOwnMainClickPaymentMethodChange',
      'payment_method_change',
    ],
    trackOwnMainEnterPaymentAmountRelCustom: [
      'repaymentOwnMainEnterRelCustomAmount',
      'payment_amount_rel_custom',
      'enter',
    ],
    trackOwnMainEnterPaymentAmountCelCustom: [
      'repaymentOwnMainEnterCelCustomAmount',
      'payment_amount_cel_custom',
      'enter',
    ],
    trackOwnMainClickPaymentAmountRelCustom: [
      'repaymentOwnMainClickRelCustomAmount',
      'payment_amount_rel_custom',
    ],
    trackOwnMainClickPaymentAmountCelCustom: [
      'repaymentOwnMainClickCelCustomAmount',
      'payment_amount_cel_custom',
    ],
    trackOwnMainClickPaymentAmountRelTotalDue: [
      'repaymentOwnMainClickRelTotalDueAmount',
      'payment_amount_rel_due',
    ],
    trackOwnMainClickPaymentAmountRelMinimumDue: [
      'repaymentOwnMainClickRelMinimumDueAmount',
      'payment_amount_rel_minimum',
    ],
    trackOwnMainClickPaymentAmountCelDue: ['repaymentOwnMainClickCelDueAmount', 'payment_amount_cel_due'],
    trackOwnMainClickMyLoanRelSelectContract: [
      'repaymentOwnMainClickMyLoanRel',
      'my_loan_rel_select_contract',
    ],
    trackOwnMainClickMyLoanCelSelectContract: [
      'repaymentOwnMainClickMyLoanCel',
      'my_loan_cel_select_contract',
    ],
    trackOwnMainClickMyLoanChange: ['repaymentOwnMainClickMyLoanChange', 'my_loan_change'],
    trackOwnMainViewUnavailablePaymentMethodPopup: [
      'repaymentOwnMainViewUnavailablePaymentMethodPopup',
      'pop_up_unavailable_payment_method',
      'view',
    ],
    trackOwnMainClickUnavailablePaymentMethodPopupOk: [
      'repaymentOwnMainClickUnavailablePaymentMethodPopupOk',
      'pop_up_unavailable_payment_method_ok',
    ],
    trackOwnMainViewContractUpdatedPopup: [
      'repaymentOwnMainViewContractUpdatedPopup',
      'pop_up_contract_updated',
      'view',
    ],
    trackOwnMainClickContractUpdatedPopupOk: [
      'repaymentOwnMainClickContractUpdatedPopupOk',
      'pop_up_contract_updated_ok',
    ],
    trackOwnMainClickContractUpdatedPopupBack: [
      'repaymentOwnMainClickContractUpdatedPopupBack',
      'pop_up_contract_updated_back',
    ],
    trackOwnMainClickPaymentMethodBankTransferMobileBanking: [
      'repaymentOwnMainClickPaymentMethodBankTransferMobileBanking',
      'payment_method_bank_transfer_mobile_banking',
    ],
    trackOwnMainClickPaymentMethodBankTransferVirtualAccount: [
      'repaymentOwnMainClickPaymentMethodBankTransferVirtualAccount',
      'payment_method_bank_transfer_virtual_account',
    ],
    trackOwnMainClickPaymentMethodViettelMoney: [
      'repaymentOwnMainClickPaymentMethodViettelMoney',
      'payment_method_ewallet_viettel_money',
    ],
    trackOwnMainClickPaymentMethodGrabMoca: [
      'repaymentOwnMainClickPaymentMethodGrabMoca',
      'payment_method_ewallet_grabmoca',
    ],
    trackOwnMainClickPaymentMethodZaloPay: [
      'repaymentOwnMainClickPaymentMethodZaloPay',
      'payment_method_ewallet_zalopay',
    ],
    trackOwnMainClickPaymentMethodShopeePay: [
      'repaymentOwnMainClickPaymentMethodShopeePay',
      'payment_method_ewallet_shopeepay',
    ],
    trackOwnMainClickPaymentMethodVnPay: ['repaymentOwnMainClickPaymentMethodVnPay', 'payment_method_vnpay'],
    trackOwnMainClickPaymentMethodMomo: [
      'repaymentOwnMainClickPaymentMethodMomo',
      'payment_method_ewallet_momo',
    ],
    trackOwnMainClickPaymentMethodOnePay: [
      'repaymentOwnMainClickPaymentMethodOnePay',
      'payment_method_atm_card_onepay',
    ],
  },
  screen_view: {
    trackOwnTransactionSuccessViewScreen: [
      'repaymentOwnTransactionSuccessView',
      'repayment_for_own_transaction_success',
      'view',
    ],
    trackOwnMainViewScreen: ['repaymentOwnMainScreen', 'repayment_for_own_main_screen', 'view'],
  },
  repayment_for_own_contract_selection: {
    trackOwnContractSelectionContinueClick: ['repaymentOwnContractSelectionClickContinue', 'continue'],
    trackOwnContractSelectionRelContractClick: [
      'repaymentOwnContractSelectionClickRelContract',
      'rel_contract',
    ],
    trackOwnContractSelectionCelContractClick: [
      'repaymentOwnContractSelectionClickCelContract',
      'cel_contract',
    ],
  },
  repayment_for_own_cel_amount: {
    trackOwnCelAmountClickWarningPopupContinue: [
      'repaymentOwnCelAmountClickWarningPopupContinue',
      'warning_popup_continue',
    ],
    trackOwnCelAmountViewWarningPopup: ['repaymentOwnCelAmountViewWarningPopup', 'warning_popup', 'view'],
    trackOwnCelAmountClickWarningPopupEditAmount: [
      'repaymentOwnCelAmountClickWarningPopupEditAmount',
      'warning_popup_edit_amount',
    ],
    trackOwnCelAmountClickContinue: ['repaymentOwnCelAmountClickContinue', 'continue'],
    trackOwnCelAmountEnterCustomAmount: ['repaymentOwnCelAmountEnterCustomAmount', 'custom_amount', 'enter'],
    trackOwnCelAmountClickFullDueAmount: ['repaymentOwnCelAmountClickFullDueAmount', 'full_due_amount'],
  },
  repayment_for_own_rel_amount: {
    trackOwnRelAmountClickWarningPopupContinue: [
      'repaymentOwnRelAmountClickWarningPopupContinue',
      'warning_popup_continue',
    ],
    trackOwnRelAmountViewWarningPopup: ['repaymentOwnRelAmountViewWarningPopup', 'warning_popup', 'view'],
    trackOwnRelAmountClickWarningPopupEditAmount: [
      'repaymentOwnRelAmountClickWarningPopupEditAmount',
      'warning_popup_edit_amount',
    ],
    trackOwnRelAmountClickContinue: ['repaymentOwnRelAmountClickContinue', 'continue'],
    trackOwnRelAmountEnterCustomAmount: ['repaymentOwnRelAmountEnterCustomAmount', 'custom_amount', 'enter'],
    trackOwnRelAmountClickFullDueAmount: ['repaymentOwnRelAmountClickFullDueAmount', 'full_due_amount'],
    trackOwnRelAmountClickMinimumAmount: ['repaymentOwnRelAmountClickMinimumAmount', 'minimum_amount'],
  },
  repayment_for_own_method_selection: {
    trackOwnMethodSelectionClickAtmCard: ['repaymentOwnMethodSelectionClickAtm', 'atm'],
    trackOwnMethodSelectionClickInternetBanking: [
      'repaymentOwnMethodSelectionClickInternetBanking',
      'internet_banking',
    ],
    trackOwnMethodSelectionClickBankTransfer: [
      'repaymentOwnMethodSelectionClickBankTransfer',
      'bank_transfer',
    ],
    trackOwnMethodSelectionClickPayByCash: ['repaymentOwnMethodSelectionClickPayByCash', 'pay_by_cash'],
    trackOwnMethodSelectionClickEWallet: ['repaymentOwnMethodSelectionClickEWallet', 'ewallet'],
  },
  repayment_for_own_online_payment_option: {
    trackOwnOnlinePaymentOptionClickViettelPay: [
      'repaymentOwnOnlinePaymentOptionClickViettelPay',
      'viettelpay',
    ],
    trackOwnOnlinePaymentOptionClickGrabMoca: ['repaymentOwnOnlinePaymentOptionClickGrabMoca', 'grabmoca'],
    trackOwnOnlinePaymentOptionClickZaloPay: ['repaymentOwnOnlinePaymentOptionClickZaloPay', 'zalopay'],
    trackOwnOnlinePaymentOptionClickShopeePay: ['repaymentOwnOnlinePaymentOptionClickShopeePay', 'shopeepay'],
    trackOwnOnlinePaymentOptionClickVnPay: ['repaymentOwnOnlinePaymentOptionClickVnPay', 'vnpay'],
    trackOwnOnlinePaymentOptionClickMomo: ['repaymentOwnOnlinePaymentOptionClickMomo', 'momo'],
    trackOwnOnlinePaymentOptionClickOnePay: ['repaymentOwnOnlinePaymentOptionClickOnePay', 'onepay'],
    trackOwnOnlinePaymentOptionClickContinue: ['repaymentOwnOnlinePaymentOptionClickContinue', 'continue'],
  },
  repayment_for_own_online_payment_summary: {
    trackOwnOnlinePaymentSummaryClickCancel: ['repaymentOwnOnlinePaymentSummaryClickCancel', 'cancel'],
    trackOwnOnlinePaymentSummaryPopupWarningClickYes: [
      'repaymentOwnOnlinePaymentSummaryPopupWarningClickYes',
      'pop_up_warning_yes',
    ],
    trackOwnOnlinePaymentSummaryPopupWarningClickNo: [
      'repaymentOwnOnlinePaymentSummaryPopupWarningClickNo',
      'pop_up_warning_no',
    ],
    trackOwnOnlinePaymentSummaryClickConfirm: ['repaymentOwnOnlinePaymentSummaryClickConfirm', 'confirm'],
  },
  repayment_for_own_atm_card_processing: {
    trackOwnAtmCardProcessingClickBack: ['repaymentOwnAtmCardProcessingClickBack', 'back'],
  },
  repayment_for_own_bank_transfer: {
    trackOwnBankTransferClickCopyTransferContent: [
      'repaymentOwnBankTransferClickCopyTransferContent',
      'copy_transfer_content',
    ],
    trackOwnBankTransferClickDownload: ['repaymentOwnBankTransferClickDownload', 'download'],
    trackOwnBankTransferClickShare: ['repaymentOwnBankTransferClickShare', 'share'],
    trackOwnBankTransferClickCopyAccountNumber: [
      'repaymentOwnBankTransferClickCopyAccountNumber',
      'copy_account_number',
    ],
  },
  repayment_for_own_transaction_success: {
    trackOwnTransactionSuccessClickDone: ['repaymentOwnTransactionSuccessClickDone', 'done'],
    trackOwnTransactionSuccessClickCopyTransactionNo: [
      'repaymentOwnTransactionSuccessClickCopyTransactionNo',
      'copy_transaction_no',
    ],
  },
  repayment_for_own_transaction_error: {
    trackOwnTransactionErrorClickBackToHome: [
      'repaymentOwnTransactionErrorClickBackToHome',
      'back_to_homepage',
    ],
    trackOwnTransactionErrorClickTryAgain: ['repaymentOwnTransactionErrorClickTryAgain', 'try_again'],
  },
  promise_to_pay_introduction_first_open: {
    trackPromiseToPayIntroductionClickUnderstand: [
      'repaymentPromiseToPayIntroductionClickUnderstand',
      'understand',
    ],
    trackPromiseToPayIntroductionClickContinue: [
      'repaymentPromiseToPayIntroductionClickContinue',
      'continue',
    ],
  },
  promise_to_pay_information: {
    trackPromiseToPayOptionsClickRepayNow: ['repaymentPromiseToPayOptionsClickRepayNow', 'repay_now'],
    trackPromiseToPayOptionsClickPromise: ['repaymentPromiseToPayOptionsClickPromise', 'promise'],
    trackPromiseToPayOptionsClickQuestion: ['repaymentPromiseToPayOptionsClickQuestion', 'question'],
  },
  promise_to_pay_plan: {
    trackPromiseToPayPlanEnterCustomAmount: [
      'repaymentPromiseToPayPlanEnterCustomAmount',
      'custom_amount',
      'enter',
    ],
    trackPromiseToPayPlanClickCustomAmount: ['repaymentPromiseToPayPlanClickCustomAmount', 'custom_amount'],
    trackPromiseToPayPlanClickDueAmount: ['repaymentPromiseToPayPlanClickDueAmount', 'due_amount'],
    trackPromiseToPayPlanViewPopUpConfirmation: [
      'repaymentPromiseToPayPlanViewPopupConfirmation',
      'pop_up_confirmation',
      'view',
    ],
    trackPromiseToPayPlanClickPopUpConfirmationCancel: [
      'repaymentPromiseToPayPlanClickPopupConfirmationCancel',
      'pop_up_confirmation_cancel',
    ],
    trackPromiseToPayPlanClickPopUpConfirmationAgree: [
      'repaymentPromiseToPayPlanClickPopupConfirmationAgree',
      'pop_up_confirmation_agree',
    ],
    trackPromiseToPayPlanClickSubmit: ['repaymentPromiseToPayPlanClickSubmit', 'submit'],
  },
  promise_to_pay_loading: {
    trackPromiseToPayProcessingClickClose: ['repaymentPromiseToPayProcessingClickClose', 'close'],
  },
  promise_to_pay_success: {
    trackPromiseToPaySuccessClickDone: ['repaymentPromiseToPaySuccessClickDone', 'done'],
  },
} as const satisfies Readonly<Record<string, Readonly<Record<string, EventRow>>>>;
