/*
 * Shows how a first card is activated and records which way the customer leaves. Going back closes
 * the entry this screen belongs to; going on puts the screen for the last digits in its place.
 */
import { useEntry, useNavigator } from 'sarvo_core';
import { useTracking } from 'tiro_tracking';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { CardIntroduction } from '../introduction/CardIntroduction.tsx';
import { introductions } from './introductions.tsx';

/** Before the first card of a contract is activated, or one that takes the place of a lost one. */
export function CardsActivationIntroScreen({ contractNumber, card }: CardArguments) {
  const navigator = useNavigator();
  const { entry, close } = useEntry();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // Without the contract number, which goes only with the clicks.
  const { trackScreen } = useTracking(cardEvents);
  return (
    <CardIntroduction
      introduction={introductions.first}
      onGoBack={() => {
        track('creditCardActivationIntroScreenGoBackClick');
        close();
      }}
      onContinue={() => {
        track('creditCardActivationIntroScreenContinueClick');
        trackScreen('credit_card_activation_enter_last_digits');
        // This screen is replaced, not covered, so the way back from the digits doesn't lead here.
        // The entry is handed on because the next screen calls close from useEntry too.
        void navigator.pushReplacementTyped(CardsScreens.CardsActivationScreen, {
          entry,
          arguments: { contractNumber, card },
        });
      }}
    />
  );
}
