import { ok } from 'neverthrow';
import type { ReactElement } from 'react';
import { waitAtMost } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { useLoaded } from 'sarvo_ui_components';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { CardReadyView, type ReadyTexts } from './CardReadyView.tsx';

interface CardReadyProps {
  readonly texts: ReadyTexts;
  readonly image: ReactElement;
  readonly opened: CardArguments;
  readonly onSetUpPin?: (() => void) | undefined;
  /** Hears that the customer goes on to the video call that opens the card for payments abroad. */
  readonly onUseAbroad?: (() => void) | undefined;
  /** Hears that the customer goes home rather than to that call. */
  readonly onGoHome?: () => void;
}

/** In milliseconds. Then the customer reads that the card is ready, without the offer of a call. */
const patience = 3000;

/** What a card can be used for now depends on how well the lender knows its holder. */
export function CardReady({ texts, image, opened, onSetUpPin, onUseAbroad, onGoHome }: CardReadyProps) {
  const { di, navigator } = useSarvoCore();
  const key = { contractNumber: opened.contractNumber, pcid: opened.card.pcid };
  const hasCalls = navigator.hasScreen(CardsScreens.KycIntroScreen);
  const offersCall = useFeatureFlag('f_60343_cir17_entry_points') && hasCalls;
  const { value, isLoading } = useLoaded(async () => {
    const limitation = offersCall && (await waitAtMost(patience, cardRepository(di).getKycLimitation(key)));
    return limitation || ok(undefined);
  });
  const isLimited = offersCall && value?.readyToUnblockKYC === true;

  const goHome = () => void navigator.toMainScreen();
  const steps = [
    onSetUpPin && {
      text: 'tiroCardsCardActivateResultSetUpPinButton' as const,
      onPressed: onSetUpPin,
      testID: '__setUpPinButton__',
    },
    isLimited &&
      onUseAbroad && {
        text: 'tiroCardsCardActivateResultEnableInternationalCardUsage' as const,
        onPressed: () => {
          onUseAbroad();
          void navigator.pushTyped(CardsScreens.KycIntroScreen, { arguments: opened });
        },
        testID: '__useAbroadButton__',
      },
    {
      text: 'tiroCardsCardActivateResultBackToHomepage' as const,
      onPressed: () => {
        if (isLimited) onGoHome?.();
        goHome();
      },
      testID: '__goHomeButton__',
    },
  ].filter((step) => !!step);
  return (
    <CardReadyView
      texts={texts}
      image={image}
      isLoading={offersCall && isLoading && !value}
      isLimited={isLimited}
      steps={steps}
      onBack={goHome}
    />
  );
}
