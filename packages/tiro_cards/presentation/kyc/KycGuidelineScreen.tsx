/*
 * Shows what to prepare for a video call, then holds the call and leads on by how it ended.
 * Continue submits the call, which keeps the app from locking for as long as it lasts, and the
 * button shows as loading meanwhile. A call that was held leads to the waiting screen, the other
 * ends to one of two result screens.
 */
import { IKubVault } from 'kub_vault';
import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { useTracking } from 'tiro_tracking';
import { CardsSettingsToken } from '../../domain/CardsSettings.ts';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { holdVideoCall } from '../../infrastructure/videoCall/holdVideoCall.ts';
import { startVideoCall } from '../../infrastructure/videoCall/startVideoCall';
import { CardIntroduction, type Introduction } from '../introduction/CardIntroduction.tsx';
import { drawn } from '../pictures.ts';

const introduction: Introduction = {
  appBarTitle: 'tiroCardsGuideline',
  image: drawn('videoCall', 96),
  title: 'tiroCardsVideoCallGuideline',
  text: 'tiroCardsVideoCallGuidelineDesc',
  steps: {
    notes: [
      ['idCard', 'tiroCardsPrepareNationalId', 'tiroCardsEnsureYourNationalIdReadyVerification'],
      ['person', 'tiroCardsDressCode', 'tiroCardsDressCodeContent'],
      ['camera', 'tiroCardsAllowAccessMicrophoneCamera', 'tiroCardsLetQzappAccessCameraMicrophone'],
      ['recording', 'tiroCardsRecordedVideoCall', 'tiroCardsRecordedVideoCallContent'],
    ],
  },
  button: 'tiroCardsContinue',
};

/** What to prepare for the video call, and the call. */
export function KycGuidelineScreen({ contractNumber, card }: CardArguments) {
  const { di, navigator } = useSarvoCore();
  const { close, lease } = useEntry();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const call = useOwnBloc(
    () =>
      new Submission(async () => {
        // Taken before the call begins, so the app can't lock in between. The lease belongs to
        // this page: it also lets go when the customer leaves while the call still lasts.
        const lockAgain = lease(di.get(IAppLock).holdOpen());
        const services = {
          start: startVideoCall,
          settings: di.get(CardsSettingsToken),
          vault: di.get(IKubVault),
          users: di.get(ICurrentUserRepository),
          logger: di.get(Logger),
        };
        // The `await` matters: without it, `finally` would run as soon as the call had begun, and
        // the app could lock in the middle of it.
        try {
          return await holdVideoCall(services, { contractNumber, card });
        } finally {
          lockAgain();
        }
      }),
  );
  const start = async () => {
    track('creditCardCir17GuidelinesContinue');
    const end = await call.submit();
    // The waiting screen asks about this contract and card, so it gets both. The screens for the
    // other ends need no arguments.
    if (end === 'held') {
      void navigator.pushTyped(CardsScreens.KycWaitingScreen, { arguments: { contractNumber, card } });
    } else if (end) {
      // 'nobodyThere' leads to the busy screen, any other end but 'held' to the error screen.
      // Without an end, the page stays as it is.
      const { KycAgentBusyScreen, KycErrorScreen } = CardsScreens;
      void navigator.pushTyped(end === 'nobodyThere' ? KycAgentBusyScreen : KycErrorScreen);
    }
  };
  return (
    <CardIntroduction
      introduction={introduction}
      onContinue={start}
      isLoading={useBloc(call).isLoading}
      onGoBack={() => {
        track('guidelinesBeforeVideoKycBack');
        close();
      }}
    />
  );
}
