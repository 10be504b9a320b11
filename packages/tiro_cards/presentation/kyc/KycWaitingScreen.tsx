/*
 * Waits a moment after the call, asks once what it has led to, and gives way to the screen that
 * tells it. There is nothing to press here.
 */
import { wait } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/** The agent needs a moment to write down what the call has led to. */
const pause = 2000;

/** After the video call: whether the card is open now for payments abroad. */
export function KycWaitingScreen({ contractNumber, card: { pcid } }: CardArguments) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroCards);
  // Answers false at any time: the page is left only by the replacements below.
  useBackGuard(() => false);
  useOnOpened(async () => {
    // Comes before the request, which could otherwise read the state from before the agent's
    // entry.
    await wait(pause);
    const limitation = await cardRepository(di).getKycLimitation({ contractNumber, pcid });
    // A failed request says nothing about the card, so it gets a screen of its own. That one
    // tracks its chat button, hence the contract number.
    if (limitation.isErr()) {
      return navigator.pushReplacementTyped(CardsScreens.KycCommonErrorScreen, {
        entry,
        arguments: { contractNumber },
      });
    }
    const { KycSuccessResultScreen, KycUndecidedResultScreen } = CardsScreens;
    const result = limitation.value.fullyKYC ? KycSuccessResultScreen : KycUndecidedResultScreen;
    // Replaces this page instead of covering it, so that no way back leads to a wait that is over.
    return navigator.pushReplacementTyped(result, { entry });
  });
  return <SarvoScaffold body={<WaitingScreen title={l10n.tiroCardsKycWaitingPleaseWait} />} />;
}
