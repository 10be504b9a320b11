import type { NavigatorEntry, SarvoCore, SarvoNavigator } from 'sarvo_core';
import { GlobalTrackingProperties, now } from 'sarvo_shared_core';
import type { PaymentOutcome } from '../../application/payment/PaymentSettlement.ts';
import { providers } from '../../domain/payment/providers.ts';
import type { BegunPayment, RepaymentTransaction } from '../../domain/payment/RepaymentTransaction.ts';
import { RepaymentScreens, type RepaymentTransactionSuccessRouteArgs } from '../../domain/screens.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface PaymentEnd {
  readonly outcome: PaymentOutcome;
  readonly payment?: BegunPayment | undefined;
  /** The screen that found out, which has done its part. */
  readonly entry: NavigatorEntry;
}

/** The receipt, the reason why there is none, or a place to wait for either. */
export function showPaymentEnd({ di, navigator }: SarvoCore, { outcome, payment, entry }: PaymentEnd): void {
  if (outcome.is === 'paid') {
    const receipt = receiptOf(outcome.transaction, payment);
    // The provider's link came twice, or after the customer.
    if (isShown(navigator, receipt)) {
      navigator.stack.pop(entry);
      return;
    }
    di.get(GlobalTrackingProperties).transactionNumber = receipt.transactionNo;
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentTransactionSuccessScreen, {
      entry,
      arguments: receipt,
    });
  } else if (outcome.is === 'failed') {
    const message = outcome.reason ? L10nTiroRepayment[outcome.reason] : '';
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentTransactionFailedScreen, {
      entry,
      arguments: { message },
    });
  } else if (outcome.is === 'unclear') {
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentCheckResultScreen, {
      entry,
      arguments: { payment },
    });
  }
}

const isShown = ({ stack }: SarvoNavigator, { transactionNo }: RepaymentTransactionSuccessRouteArgs) =>
  stack.entries.some(({ content: { name, routeArguments } }) => {
    const shown = routeArguments?.arguments as Partial<RepaymentTransactionSuccessRouteArgs> | undefined;
    return name === 'repayment_transaction_success_screen' && shown?.transactionNo === transactionNo;
  });

const receiptOf = (
  { contractNumber = '', amount, pcsTransactionId = '' }: RepaymentTransaction,
  payment: BegunPayment | undefined,
): RepaymentTransactionSuccessRouteArgs => ({
  contractNo: contractNumber,
  amount,
  date: now(),
  provider: payment ? providers[payment.method].name : '',
  transactionNo: pcsTransactionId,
});
