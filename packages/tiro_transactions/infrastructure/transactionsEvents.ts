/*
 * Names the events that the transactions screens report, and ties each Payoo service to the events
 * and the category of its payments. Screens track by the long event names, while payBill looks a
 * service up in billEvents and uses the short names agreed, refused, paid and failed.
 */
import type { Dimensions } from 'sarvo_shared_core';
import { type EventOf, eventTable } from 'tiro_tracking';

/**
 * The outer keys group the events by screen. A lone word belongs to a click; swipes and views give
 * a pair with the action first.
 */
export const transactionsEvents = eventTable(
  {
    account_transaction_dashboard: {
      accountTransactionDashboardQrPaymentClick: 'qr_payment',
    },
    qr_payment_welcome: {
      qrPaymentWelcomeContinueClick: 'continue',
    },
    qr_payment_scanner: {
      qrPaymentScannerScanningGuideSwipe: ['swipe', 'scanning_guide'],
    },
    ebill_payment_category: {
      ebillPaymentCategoryElectricityClick: 'electricity',
      ebillPaymentCategoryWaterClick: 'water',
    },
    ebill_payment_payoo_permission: {
      ebillPaymentPayooPermissionAgreeClick: 'agree',
      ebillPaymentPayooPermissionGoBackClick: 'go_back',
    },
    eload_payment_payoo_permission: {
      eloadPaymentPayooPermissionAgreeClick: 'agree',
      eloadPaymentPayooPermissionGoBackClick: 'go_back',
    },
    screen_view: {
      screenViewEbillPaymentTransactionSuccessView: ['view', 'ebill_payment_transaction_success'],
      screenViewEbillPaymentErrTransactionFailView: ['view', 'ebill_payment_err_transaction_fail'],
      screenViewEloadPaymentTransactionSuccessView: ['view', 'eload_payment_transaction_success'],
      screenViewEloadPaymentErrTransactionFailView: ['view', 'eload_payment_err_transaction_fail'],
    },
  },
  { tells: ['cd_signon_status'] },
);

/**
 * The literal types that as const keeps let these names pass as events of the table above.
 */
const ebill = {
  agreed: 'ebillPaymentPayooPermissionAgreeClick',
  refused: 'ebillPaymentPayooPermissionGoBackClick',
  paid: 'screenViewEbillPaymentTransactionSuccessView',
  failed: 'screenViewEbillPaymentErrTransactionFailView',
} as const;

const eload = {
  agreed: 'eloadPaymentPayooPermissionAgreeClick',
  refused: 'eloadPaymentPayooPermissionGoBackClick',
  paid: 'screenViewEloadPaymentTransactionSuccessView',
  failed: 'screenViewEloadPaymentErrTransactionFailView',
} as const;

/**
 * The keys come from ebill, so a step added there must be added to eload too, or billEvents no
 * longer compiles.
 */
interface BillEvents {
  readonly events: Readonly<Record<keyof typeof ebill, EventOf<typeof transactionsEvents>>>;
  readonly category: Dimensions;
}

/** By the names that Payoo knows its services by. Nothing is told of others. */
export const billEvents: Readonly<Record<string, BillEvents>> = {
  DIEN: { events: ebill, category: { cd_ebill_category: 'electricity' } },
  NUOC: { events: ebill, category: { cd_ebill_category: 'water' } },
  topup: { events: eload, category: { cd_eload_category: 'mobile' } },
};
