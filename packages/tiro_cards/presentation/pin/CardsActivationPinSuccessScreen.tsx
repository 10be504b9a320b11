/*
 * Tells the customer that the PIN is set, using the layout for a card that is ready. It supplies
 * the texts, the picture and the tracking of the two ways onward, while the shared component does
 * the rest.
 */
import { useTracking } from 'tiro_tracking';
import type { CardArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { CardReady } from '../activation/CardReady.tsx';
import { drawn } from '../pictures.ts';

/**
 * Holds keys, not finished texts. The const assertion keeps them as literals, so that they can be
 * checked against the known texts and picture names.
 */
const texts = {
  appBarTitle: 'tiroCardsPinSetupSuccessTitle',
  title: 'tiroCardsPinSetupSuccessYouHaveSetUpYourPin',
  text: 'tiroCardsPinSetupSuccessActivationAndPin',
  tips: [
    [
      'secret',
      'tiroCardsPinSetupSuccessKeepYourPinConfidential',
      'tiroCardsPinSetupSuccessKeepYourPinConfidentialByNotWritingIt',
    ],
    ['memory', 'tiroCardsPinSetupSuccessSignYourQzCard', 'tiroCardsPinSetupSuccessForAdditionalSecurity'],
  ],
} as const;

/** A card has a PIN, its first or another. */
export function CardsActivationPinSuccessScreen(opened: CardArguments) {
  // The contract number is given once here and goes with both events.
  const { track } = useTracking(cardEvents, { cd_contract_number: opened.contractNumber });
  return (
    <CardReady
      texts={texts}
      image={drawn('pinSet', 96)}
      opened={opened}
      onUseAbroad={() => track('creditCardPinChangeSuccessEnableInternationalCardUsage')}
      onGoHome={() => track('creditCardPinChangeBackToHomeClick')}
    />
  );
}
