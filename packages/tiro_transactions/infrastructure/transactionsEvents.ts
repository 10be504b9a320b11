import type { AnalyticsEvent, SarvoEvent } from 'sarvo_shared_core';
import { billServices } from '../domain/bills/billServices.ts';

const click = (category: string, label: string, event: SarvoEvent): AnalyticsEvent => ({
  action: 'click',
  category,
  label,
  event,
});

export const transactionsEvents = {
  qrChosen: click('account_transaction_dashboard', 'qr_payment', 'accountTransactionDashboardQrPaymentClick'),
  qrIntroductionRead: click('qr_payment_welcome', 'continue', 'qrPaymentWelcomeContinueClick'),
  guideMoved: {
    ...click('qr_payment_scanner', 'scanning_guide', 'qrPaymentScannerScanningGuideSwipe'),
    action: 'swipe',
  },
  DIEN: click('ebill_payment_category', 'electricity', 'ebillPaymentCategoryElectricityClick'),
  NUOC: click('ebill_payment_category', 'water', 'ebillPaymentCategoryWaterClick'),
} as const;

type BillStep = 'agree' | 'go_back' | 'transaction_success' | 'err_transaction_fail';

const billEvents: Readonly<Record<'ebill' | 'eload', Readonly<Record<BillStep, SarvoEvent>>>> = {
  ebill: {
    agree: 'ebillPaymentPayooPermissionAgreeClick',
    go_back: 'ebillPaymentPayooPermissionGoBackClick',
    transaction_success: 'screenViewEbillPaymentTransactionSuccessView',
    err_transaction_fail: 'screenViewEbillPaymentErrTransactionFailView',
  },
  eload: {
    agree: 'eloadPaymentPayooPermissionAgreeClick',
    go_back: 'eloadPaymentPayooPermissionGoBackClick',
    transaction_success: 'screenViewEloadPaymentTransactionSuccessView',
    err_transaction_fail: 'screenViewEloadPaymentErrTransactionFailView',
  },
};

/** What a customer does at Payoo's. Nothing is told of services that analytics don't know. */
export function billEvent(serviceId: string, step: BillStep): AnalyticsEvent | undefined {
  const service = billServices[serviceId];
  if (!service) return undefined;
  const { purchase, category } = service;
  const event = billEvents[purchase][step];
  if (step === 'agree' || step === 'go_back')
    return click(`${purchase}_payment_payoo_permission`, step, event);
  return {
    action: 'view',
    category: 'screen_view',
    label: `${purchase}_payment_${step}`,
    event,
    userPropertyMap: { [`cd_${purchase}_category`]: category },
  };
}
