import type { SarvoCore } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { TiroRepaymentTrackingServiceToken } from '../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Gives whether the customer really wants to give up the payment. */
export async function askToCancel({ di, navigator }: SarvoCore): Promise<boolean> {
  const goesOn = await showQuestion(navigator, {
    title: L10nTiroRepayment.cancelPaymentMessage,
    button: L10nTiroRepayment.cancelPaymentNo,
    otherButton: L10nTiroRepayment.cancelPaymentYes,
    dismissible: false,
  });
  const isCancelled = goesOn === false;
  const tracking = di.get(TiroRepaymentTrackingServiceToken);
  if (isCancelled) tracking.trackOwnOnlinePaymentSummaryPopupWarningClickYes();
  else tracking.trackOwnOnlinePaymentSummaryPopupWarningClickNo();
  return isCancelled;
}
