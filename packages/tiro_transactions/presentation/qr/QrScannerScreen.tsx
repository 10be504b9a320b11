/*
 * Connects the scanner's logic with the camera, the dialogs and the screens that follow. Codes
 * come from the camera or from a deep link; both go to the same QrScanner, which acts through the
 * callbacks it is given here. Whatever those callbacks open first waits for this screen to be on
 * top. The camera, too, is mounted only while the screen is on top, and is mounted anew when the
 * customer retries after a failure.
 */
import { useState } from 'react';
import { IIdentityRepository } from 'sarvo_auth';
import { useBloc } from 'sarvo_bloc';
import { CodeScanner } from 'sarvo_camera/parts';
import { useEntry, useIsOnTop, useOnOpened, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { IContractRepository } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { PayLaterAccount } from '../../application/PayLaterAccount.ts';
import { QrScanner } from '../../application/QrScanner.ts';
import { type QrScannerScreenArgs, TransactionsScreens } from '../../domain/screens.ts';
import { qrRepository } from '../../infrastructure/qrRepository.ts';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { QrScannerView } from './QrScannerView.tsx';
import { showQrProblem } from './qrDialogs.ts';

/** The customer scans a merchant's order, or has come with a link to one. */
export function QrScannerScreen({ deepLink, isVisited = true }: Partial<QrScannerScreenArgs>) {
  const core = useSarvoCore();
  const { entry, close } = useEntry();
  const { track } = useTracking(transactionsEvents);
  const isOnTop = useIsOnTop();
  const scanner = useOwnBloc(() => {
    const { di, navigator } = core;
    /** What a link or a message has opened meanwhile is not covered, nor is the lock screen. */
    const show = async <T,>(open: () => Promise<T>) =>
      (await whenOnTop(navigator, entry)) ? open() : undefined;
    return new QrScanner({
      repository: qrRepository(di),
      account: new PayLaterAccount({
        contracts: di.get(IContractRepository),
        identity: di.get(IIdentityRepository),
      }),
      openOnboarding: () => show(() => navigator.pushTyped(TransactionsScreens.KivoOnBoardingWebViewScreen)),
      openSummary: (payment) =>
        show(() => navigator.pushTyped(TransactionsScreens.KivoPaymentSummaryScreen, { arguments: payment })),
      // Only true counts as a retry: if this screen doesn't get back on top, show gives undefined,
      // which becomes false here.
      tell: async (problem) => (await show(() => showQrProblem(navigator, problem))) === true,
    });
  });
  // Runs the link's order to its end before any introduction. With isVisited false, every end but
  // 'noAccount' then replaces this screen with the welcome screen, unless the scanner has been
  // closed meanwhile.
  useOnOpened(async () => {
    if (!deepLink) return;
    const end = await scanner.open(deepLink.href);
    // The order came first; now there is time to explain.
    if (!isVisited && end !== 'noAccount' && !scanner.isClosed)
      void core.navigator.pushReplacementTyped(TransactionsScreens.QrTransactionWelcomeScreen, { entry });
  });

  // Serves as the camera's key: going from 1 to 2 makes React discard the failed CodeScanner and
  // mount a fresh one.
  const [openings, setOpenings] = useState(1);
  const tellNoPicture = async () => {
    if (await showQrProblem(core.navigator, 'systemError')) setOpenings(openings + 1);
    else close();
  };
  return (
    <QrScannerView
      camera={
        isOnTop && (
          <CodeScanner
            key={openings}
            onCode={(code) => void scanner.read(code)}
            onFailed={() => void tellNoPicture()}
          />
        )
      }
      isLoading={useBloc(scanner) === 'loading'}
      onGuideMoved={() => track('qrPaymentScannerScanningGuideSwipe')}
    />
  );
}
