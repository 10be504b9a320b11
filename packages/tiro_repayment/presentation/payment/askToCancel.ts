/*
 * Asks whether to give up the payment, tracks the answer and returns true for a plain yes alone.
 */
import type { SarvoCore } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Gives whether the customer really wants to give up the payment. */
export async function askToCancel({ di, navigator }: SarvoCore): Promise<boolean> {
  const goesOn = await showQuestion(navigator, {
    title: L10nTiroRepayment.cancelPaymentMessage,
    button: L10nTiroRepayment.cancelPaymentNo,
    otherButton: L10nTiroRepayment.cancelPaymentYes,
    dismissible: false,
    buttonTestID: '__cancelPaymentNo__',
    otherButtonTestID: '__cancelPaymentYes__',
  });
  const { track } = trackingOf(di, repaymentEvents);
  // Three cases: `true` is the no button and means going on, `false` is the yes button, and
  // `undefined`, no answer, is left untracked. All but `false` keep the payment.
  if (goesOn) track('repaymentOwnOnlinePaymentSummaryPopupWarningClickNo');
  else if (goesOn === false) track('repaymentOwnOnlinePaymentSummaryPopupWarningClickYes');
  return goesOn === false;
}
