/*
 * Tells holders what a video call gains them, and lets them go on only when an agent is ready. The
 * button asks the repository and shows as loading until the answer is there. A yes opens the
 * guideline screen with the same contract and card. Anything else shows a notice with the
 * supporting time, and the customer stays here.
 */
import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useTracking } from 'tiro_tracking';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';
import { CardIntroduction, type Introduction } from '../introduction/CardIntroduction.tsx';
import { drawn } from '../pictures.ts';

const introduction: Introduction = {
  appBarTitle: 'tiroCardsKycIntroScreenTitle',
  image: drawn('online', 96),
  title: 'tiroCardsKycIntroEnableYour',
  text: 'tiroCardsKycIntroToTransactInternationalPayment',
  steps: {
    title: 'tiroCardsKycIntroBenefits',
    notes: [
      ['online', 'tiroCardsKycIntroInternationalTransactions', 'tiroCardsKycIntroYouCanUse'],
      ['spending', 'tiroCardsKycIntroRemoveYour', 'tiroCardsKycIntroYouCanTransact'],
    ],
  },
  button: 'tiroCardsKycIntroEnableViaVideoCall',
};

/** What holders gain by a video call, which somebody has to be there for. */
export function KycIntroScreen({ contractNumber, card }: CardArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // Asked anew at each press, since an agent may have come or gone since the last one.
  const question = useOwnBloc(() => new Submission(() => cardRepository(di).isAgentReady()));
  const goOn = async () => {
    track('creditCardEnableViaVideoCall');
    const answer = await question.submit();
    // No answer at all is not a no: neither a screen nor a notice follows.
    if (!answer) return;
    // A failed request counts as nobody there. A yes goes on to the guidelines, while a no and an
    // error both end in the notice below.
    if (answer.unwrapOr(false)) {
      void navigator.pushTyped(CardsScreens.KycGuidelineScreen, { arguments: { contractNumber, card } });
    } else {
      // Tracked before the notice is awaited, so it counts as soon as the notice comes up and not
      // when it is closed.
      track('creditCardPopUpOutOfWorkingShift');
      await showCardNotice(navigator, texts.tiroCardsKycSupportingTime);
    }
  };
  return (
    <CardIntroduction
      introduction={introduction}
      onContinue={goOn}
      isLoading={useBloc(question).isLoading}
      onGoBack={() => {
        track('enableInternationalCardUsageIntroBack');
        close();
      }}
    />
  );
}
