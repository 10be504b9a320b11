/*
 * Tells that a plastic card is active and offers the next steps, by giving `CardReady` its texts,
 * picture and handlers. A feature flag decides whether setting up a PIN is one of them. The
 * arguments this screen was opened with go on unchanged to the PIN screen.
 */
import { useNavigator } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Mascot } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { CardReady } from './CardReady.tsx';

/**
 * Keys, not wording. `as const` keeps them as literal types and each tip as a tuple, where they
 * would otherwise widen to plain strings and arrays.
 */
const texts = {
  appBarTitle: 'tiroCardsCardActivateResultScreenTitlePcc',
  title: 'tiroCardsCardActivateResultContentTitle',
  text: 'tiroCardsCardActivateResultContent',
  tips: [
    [
      'secret',
      'tiroCardsCardActivateResultGuardYourCardInfo',
      'tiroCardsCardActivateResultDoNotLendYourCard',
    ],
    ['memory', 'tiroCardsCardActivateResultMemorizeYourPin', 'tiroCardsCardActivateResultDoNotWriteItDown'],
  ],
} as const;

/** A plastic card is activated, and needs a PIN. */
export function ActivationResultScreen(opened: CardArguments) {
  const navigator = useNavigator();
  const { track } = useTracking(cardEvents, { cd_contract_number: opened.contractNumber });
  // A second tracker, made without the contract number that the first one is given.
  const { trackScreen } = useTracking(cardEvents);
  // While this is off, `CardReady` gets undefined in place of the handler.
  const canSetPin = useFeatureFlag('f_39291_card_pin_change');
  // Both events are sent before the PIN screen opens.
  const setUpPin = () => {
    track('creditCardActivationSuccessClickSetUpPin');
    trackScreen('credit_card_pin_change_set_up');
    void navigator.pushTyped(CardsScreens.CardsActivationPinScreen, { arguments: opened });
  };
  return (
    <CardReady
      texts={texts}
      image={<Mascot pose="4star_card" size={104} />}
      opened={opened}
      onSetUpPin={canSetPin ? setUpPin : undefined}
      onUseAbroad={() => track('creditCardActivationSuccessEnableInternationalCardUsage')}
    />
  );
}
