/*
 * Decides where paying by QR code begins, then replaces or closes itself, so that going back
 * doesn't lead here. A first visit without a link goes to the welcome screen; all other ways need
 * the camera first.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import type { DeepLinkEntryPointArgs } from 'tiro_domain';
import { TransactionsScreens } from '../../domain/screens.ts';
import { EntryPoint } from '../entry/EntryPoint.tsx';
import { allowCamera } from './allowCamera.ts';

/** A link with an order goes on to the scanner even before the introduction. */
export function QrTransactionEntrypoint({ deepLink }: Partial<DeepLinkEntryPointArgs>) {
  const core = useSarvoCore();
  const { entry, close } = useEntry();
  const enter = async (isVisited: boolean) => {
    const { navigator } = core;
    if (!isVisited && !deepLink) {
      void navigator.pushReplacementTyped(TransactionsScreens.QrTransactionWelcomeScreen, { entry });
    } else if (await allowCamera(core)) {
      // Passes isVisited on only with a link, since the scanner may then have to show the
      // introduction afterwards. Without a link its default of true holds.
      void navigator.pushReplacementTyped(TransactionsScreens.QrScannerScreen, {
        entry,
        ...(deepLink && { arguments: { deepLink, isVisited } }),
      });
    } else {
      close();
    }
  };
  return <EntryPoint purchase="qr" onEnter={(isVisited) => void enter(isVisited)} />;
}
