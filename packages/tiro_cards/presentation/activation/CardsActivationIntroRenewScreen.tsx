import { useNavigator } from 'sarvo_core';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { CardIntroduction } from '../introduction/CardIntroduction.tsx';
import { introductions } from './introductions.tsx';

/** Before a card is activated that takes the place of an expiring one. */
export function CardsActivationIntroRenewScreen({ contractNumber, card }: CardArguments) {
  const navigator = useNavigator();
  return (
    <CardIntroduction
      introduction={introductions.renewed}
      onContinue={() =>
        void navigator.pushTyped(CardsScreens.CardsActivationRenewScreen, {
          arguments: { contractNumber, card },
        })
      }
    />
  );
}
