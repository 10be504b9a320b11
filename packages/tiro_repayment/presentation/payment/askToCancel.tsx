/*
 * Puts the question in an overlay whose two buttons close it with the answer, tracks the choice
 * and hands it back as a boolean.
 */
import type { SarvoCore } from 'sarvo_core';
import { PrimaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { TiroRepaymentTrackingServiceToken } from '../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Gives whether the customer really wants to give up the payment. */
export async function askToCancel({ di, navigator }: SarvoCore): Promise<boolean> {
  // `true` means giving up and `false` going on, the reverse of what the main button might
  // suggest.
  const isCancelled = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => <PrimaryButton text={L10nTiroRepayment.cancelPaymentNo} onPressed={() => close(false)} />,
    {
      title: L10nTiroRepayment.cancelPaymentMessage,
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton text={L10nTiroRepayment.cancelPaymentYes} onPressed={() => close(true)} />
      ),
      dismissible: false,
    },
  );
  const tracking = di.get(TiroRepaymentTrackingServiceToken);
  if (isCancelled) tracking.trackOwnOnlinePaymentSummaryPopupWarningClickYes();
  else tracking.trackOwnOnlinePaymentSummaryPopupWarningClickNo();
  // The comparison turns a missing value into `false`, so the payment is given up on an explicit
  // yes only.
  return isCancelled === true;
}
