/*
 * Introduces the limits of a card with three notes, and leads on to the limits themselves. It is
 * nothing but data for the shared introduction page and one step of navigation.
 */
import { useNavigator } from 'sarvo_core';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { CardIntroduction, type Introduction } from '../introduction/CardIntroduction.tsx';
import { drawn } from '../pictures.ts';

/**
 * Each note is a picture, the key of its title and the key of its text, in that order. The types
 * let only known keys through, so one that is renamed among the texts has to be renamed here.
 */
const introduction: Introduction = {
  appBarTitle: 'tiroCardsCardSpedingLimitTitle',
  image: drawn('limits', 96),
  title: 'tiroCardsCardSpedingLimitHeaderTitle',
  text: 'tiroCardsCardSpedingLimitHeaderContent',
  steps: {
    title: 'tiroCardsCardSpedingLimitDetailSectionTitle',
    notes: [
      [
        'card',
        'tiroCardsCardSpedingLimitDetailSection1Title',
        'tiroCardsCardSpedingLimitDetailSection1Content',
      ],
      [
        'expiry',
        'tiroCardsCardSpedingLimitDetailSection2Title',
        'tiroCardsCardSpedingLimitDetailSection2Content',
      ],
      [
        'code',
        'tiroCardsCardSpedingLimitDetailSection3Title',
        'tiroCardsCardSpedingLimitDetailSection3Content',
      ],
    ],
  },
  button: 'tiroCardsCardSpedingLimitDetailContinue',
};

/**
 * Of the card, only the `pcid` goes on to the limits. Continue has no request to wait for, so no
 * loading state is passed.
 */
export function CardsSpendingLimitIntroScreen({ card: { pcid } }: CardArguments) {
  const navigator = useNavigator();
  return (
    <CardIntroduction
      introduction={introduction}
      onContinue={() => void navigator.pushTyped(CardsScreens.CardsLimitScreen, { arguments: { pcid } })}
    />
  );
}
