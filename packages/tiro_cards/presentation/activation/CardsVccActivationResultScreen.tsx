/*
 * Gives CardReady the texts, the picture and the tracking for a virtual card; the waiting, the
 * steps and the way home are all decided there. No PIN step is handed over, so the customer is
 * offered the call for payments abroad, if anything, and the way home.
 */
import { useFeatureFlag } from 'sarvo_shared_core';
import { Mascot } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { CardArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { CardReady } from './CardReady.tsx';

/**
 * The const assertion keeps the keys as literal types, which CardReady needs to look them up as
 * card texts.
 */
const texts = {
  appBarTitle: 'tiroCardsCardActivateResultScreenTitleVcc',
  title: 'tiroCardsCardActivateVccResultScreenYourCcIsNowActive',
  text: 'tiroCardsCardActivateVccResultScreenYouCanUseCc',
  tips: [
    ['secret', 'tiroCardsKeepCardConfidentialTitle', 'tiroCardsKeepCardConfidentialContent'],
    ['code', 'tiroCardsDoNotShareAccountTitle', 'tiroCardsDoNotShareAccountContent'],
    ['service', 'tiroCardsContactCustomerService', 'tiroCardsPinCallCustomerServiceContent'],
  ],
} as const;

/** A virtual card is activated. */
export function CardsVccActivationResultScreen(opened: CardArguments) {
  const { track } = useTracking(cardEvents, { cd_contract_number: opened.contractNumber });
  // One flag for what both kinds of card offer next.
  const offersMore = useFeatureFlag('f_39291_card_pin_change');
  // Only tracks: CardReady opens the screen for the call itself, right after this. With undefined
  // in its place the step is left out, even for a limited card.
  const trackUseAbroad = () => track('creditCardActivationSuccessEnableInternationalCardUsage');
  return (
    <CardReady
      texts={texts}
      image={<Mascot pose="4star_card" size={104} />}
      opened={opened}
      onUseAbroad={offersMore ? trackUseAbroad : undefined}
    />
  );
}
