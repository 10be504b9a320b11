/*
 * Puts the outcome of a payment in the place of the screen that learned it: a receipt, a failure
 * with its message, or the screen that checks the result. The settled payment comes in together
 * with the navigator entry to replace. For a paid one, receiptOf turns the transaction into route
 * arguments, and isShown searches the stack so that the same receipt does not stand there twice.
 * An outcome other than paid, failed or unclear, such as 'left', leaves the stack as it is.
 */
import type { NavigatorEntry, SarvoCore, SarvoNavigator } from 'sarvo_core';
import { followReading } from 'sarvo_shared/once';
import { GlobalTrackingProperties, instantAt, now, toLocal } from 'sarvo_shared_core';
import type { SettledPayment } from '../../application/payment/PaymentSettlement.ts';
import { receiptNameOf } from '../../domain/payment/providers.ts';
import type { RepaymentTransaction } from '../../domain/payment/RepaymentTransaction.ts';
import { RepaymentScreens, type RepaymentTransactionSuccessRouteArgs } from '../../domain/screens.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface ShownEnd extends SettledPayment {
  /** The screen that found out, which has done its part. */
  readonly entry: NavigatorEntry;
  /** Whose number of the payment the receipt tells. */
  readonly numberedBy?: 'lender' | 'provider';
}

/** The receipt, the reason why there is none, or a place to wait for either. */
export function showPaymentEnd(core: SarvoCore, end: ShownEnd): void {
  const { di, navigator } = core;
  const { outcome, payment, entry } = end;
  if (outcome.is === 'paid') {
    const receipt = receiptOf(outcome.transaction, end);
    // The provider's link came twice, or after the customer.
    if (isShown(navigator, outcome.transaction)) {
      // Only the screen that found out goes. The receipt already in the stack stays, and the
      // tracked number is not written again.
      navigator.stack.pop(entry);
      return;
    }
    di.get(GlobalTrackingProperties).transactionNumber = receipt.transactionNo;
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentTransactionSuccessScreen, {
      entry,
      arguments: receipt,
    });
    void followReading(core, payment);
  } else if (outcome.is === 'failed') {
    // A failure without a reason still opens its screen, with an empty message.
    const message = outcome.reason ? L10nTiroRepayment[outcome.reason] : '';
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentTransactionFailedScreen, {
      entry,
      arguments: { message },
    });
    void followReading(core, payment);
  } else if (outcome.is === 'unclear') {
    void navigator.pushReplacementTyped(RepaymentScreens.RepaymentCheckResultScreen, {
      entry,
      arguments: { payment },
    });
  }
}

const isShown = (
  { stack }: SarvoNavigator,
  { pcsTransactionId = '', partnerTransactionId = '' }: RepaymentTransaction,
) =>
  stack.entries.some(({ content: { name, routeArguments } }) => {
    // The arguments are read before the route's name is compared, so they may belong to another
    // screen and lack a transactionNo. Hence the Partial.
    const shown = routeArguments?.arguments as Partial<RepaymentTransactionSuccessRouteArgs> | undefined;
    const number = shown?.transactionNo;
    // A receipt bears one of the two numbers, depending on numberedBy, so both are compared. The
    // check of number itself keeps an entry without one from matching a transaction whose missing
    // numbers have become ''.
    const isSame = number && (number === pcsTransactionId || number === partnerTransactionId);
    return name === 'repayment_transaction_success_screen' && isSame;
  });

/**
 * The preferred number gives way to the other when it is missing or empty: with no
 * pcsTransactionId and a partnerTransactionId of '88', the lender's numbering also yields '88'.
 */
const receiptOf = (
  { contractNumber = '', amount, pcsTransactionId = '', partnerTransactionId = '' }: RepaymentTransaction,
  { payment, isEarlier = false, numberedBy = 'lender' }: ShownEnd,
): RepaymentTransactionSuccessRouteArgs => ({
  contractNo: contractNumber,
  amount,
  date: isEarlier ? toLocal(instantAt(payment.at)) : now(),
  provider: receiptNameOf(payment.method),
  // The customer can ask about it by either.
  transactionNo:
    numberedBy === 'provider'
      ? partnerTransactionId || pcsTransactionId
      : pcsTransactionId || partnerTransactionId,
});
