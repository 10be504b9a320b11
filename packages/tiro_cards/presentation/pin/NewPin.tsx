/*
 * Takes the first entry of a PIN and leads through the whole change. A PIN that passes the rules
 * opens the same route again with firstPin set, which shows the repeated entry. That screen
 * answers whether the PIN was set, and only then does the success screen take the place of this
 * one.
 */
import { Submission } from 'sarvo_bloc';
import { useEntry, useNavigator, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useTracking } from 'tiro_tracking';
import { isSafePin } from '../../domain/isSafePin.ts';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';
import { PinView } from './PinView.tsx';
import { usePinEntry } from './usePinEntry.ts';

/** Asks for a PIN, and for the same once more. */
export function NewPin({ contractNumber, card }: CardArguments) {
  const navigator = useNavigator();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const { trackScreen } = useTracking(cardEvents);
  const { CardsActivationPinScreen, CardsActivationPinSuccessScreen } = CardsScreens;

  // The submission lasts until the repeated entry is closed, since it awaits that screen's answer.
  const submission = useOwnBloc(
    () =>
      new Submission(async (firstPin: string) => {
        trackScreen('credit_card_pin_change_re_enter');
        const isSet = await navigator.pushTyped(CardsActivationPinScreen, {
          arguments: { contractNumber, card, firstPin },
        });
        // The second screen also closes without an answer, for instance when the app goes
        // inactive. The customer is then back at the first entry.
        if (!isSet) return;
        void navigator.pushReplacementTyped(CardsActivationPinSuccessScreen, {
          entry,
          arguments: { contractNumber, card },
        });
      }),
  );
  // Runs with the typed PIN. The rules are checked before anything opens, so the second entry
  // never starts from a PIN that breaks them.
  const typed = usePinEntry(async (pin) => {
    if (isSafePin(pin)) return submission.submit(pin);
    track('screenViewCreditCardPinChangeError');
    // Both rules are shown together, because the check only says yes or no and not which one was
    // broken.
    const rules = [l10n.tiroCardsPinSetupNoConsecutiveNumbers, l10n.tiroCardsPinSetupNoRepeatingNumbers];
    await showCardNotice(navigator, rules.join('\n'));
    return 'again';
  });
  return <PinView title={l10n.tiroCardsPinSetupSetupYourNewPin} {...typed} />;
}
