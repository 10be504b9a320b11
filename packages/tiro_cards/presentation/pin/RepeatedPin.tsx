/*
 * Takes the PIN a second time, compares it with the first and sends it to be set. A match starts
 * an order that asks for a code and then changes the PIN with the token from it. Success closes
 * the screen with true, which NewPin awaits before it shows the success screen. After every other
 * end the customer stays and can type again.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { askForCode } from 'sarvo_otp';
import { useLifecycle } from 'sarvo_shared';
import { useOrder } from 'sarvo_shared/once';
import { showNotice } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import type { CardArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { cardSecretsRepository } from '../../infrastructure/gateway/cardSecretsRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';
import { inGroups } from '../cards/shownNumber.ts';
import { PinView } from './PinView.tsx';
import { usePinEntry } from './usePinEntry.ts';

interface RepeatedPinProps extends CardArguments {
  /**
   * Is never empty here, since the route shows the first entry for an empty one. An entry that has
   * not begun therefore cannot pass for a match.
   */
  readonly firstPin: string;
}

/** Sets the PIN once it was typed the same way again. Closes with whether it is set. */
export function RepeatedPin({ contractNumber, card, firstPin }: RepeatedPinProps) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const { trackScreen } = useTracking(cardEvents);

  // Unlike the order of a card, this one may be repeated, as a PIN can be changed time and again.
  const { submit, isSending } = useOrder({
    kind: 'card pin',
    subject: card.pcid,
    mayRepeat: true,
    // Names the card by its grouped number and leaves the PIN out.
    name: () => `${l10n.tiroCardsPinSetupTitle}: ${inGroups(card.cardNumber)}`,
    prove() {
      trackScreen('credit_card_pin_change_enter_otp');
      return askForCode(core, 'cardPinChange');
    },
    // The PIN travels only with this call; the name and the subject of the order do not hold it.
    send: (pin: string, { signedToken }) => cardSecretsRepository(di).changePin(card.pcid, signedToken, pin),
  });
  const typed = usePinEntry(async (pin) => {
    // Compared before the order starts, so a typing error costs no one-time code.
    if (pin !== firstPin) {
      await showCardNotice(navigator, l10n.tiroCardsPinSetupYourPinDoesNotMatch);
      return 'again';
    }
    const end = await submit(pin);
    // Closing with true is what tells NewPin that the PIN is set. Closing without a value counts
    // as not set.
    if (end.is === 'done') return close(true);
    // Else the next digit would send it anew.
    if (end.is !== 'refused') return 'again';
    track('screenViewCreditCardPinChangeError');
    // A missing card gets its own title, and all other failures share a general one. The notice is
    // awaited, so typing starts over only after it is closed.
    await showNotice(navigator, {
      title:
        end.failure.case === 'cardNotFound' ? l10n.tiroCardsCardNotFound : l10n.tiroCardsSystemOccursProblem,
      button: l10n.tiroCardsGotIt,
    });
    return 'again';
  });
  // Who looks for the code in another app comes back to where it is entered.
  useLifecycle({ onInactive: () => !isSending && close() });
  return (
    <PinView
      title={l10n.tiroCardsPinSetupReenterYourNewPin}
      isRight={typed.pin === firstPin}
      isLoading={isSending}
      {...typed}
    />
  );
}
