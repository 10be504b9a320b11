/*
 * Shows the QR introduction and leads on to the scanner once the camera is allowed. After a
 * refusal this screen opens nothing; allowCamera has told the customer by then.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useTracking } from 'tiro_tracking';
import { TransactionsScreens } from '../../domain/screens.ts';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { Introduction } from '../entry/Introduction.tsx';
import { allowCamera } from './allowCamera.ts';

export function QrTransactionWelcomeScreen() {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const { track } = useTracking(transactionsEvents);
  // Tracks the tap before asking for the camera, so that taps followed by a refusal count as well.
  const goOn = async () => {
    track('qrPaymentWelcomeContinueClick');
    if (await allowCamera(core))
      void core.navigator.pushReplacementTyped(TransactionsScreens.QrScannerScreen, { entry });
  };
  return <Introduction purchase="qr" onContinue={() => void goOn()} />;
}
