import { useEntry, useSarvoCore } from 'sarvo_core';
import { TransactionsScreens } from '../../domain/screens.ts';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { Introduction } from '../entry/Introduction.tsx';
import { track } from '../track.ts';
import { allowCamera } from './allowCamera.ts';

export function QrTransactionWelcomeScreen() {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const goOn = async () => {
    track(core, transactionsEvents.qrIntroductionRead);
    if (await allowCamera(core))
      void core.navigator.pushReplacementTyped(TransactionsScreens.QrScannerScreen, { entry });
  };
  return <Introduction purchase="qr" onContinue={() => void goOn()} />;
}
