/*
 * Takes one card from the request for a one-time code to the page that shows the result. The order
 * given to useOrder gets its proof from askForCode, then sends the activation inside changeCard,
 * and activate acts on the end that submit reports. A refusal runs onFailed before the failure is
 * shown, so the calling page can react first. A finished order replaces the page with the result
 * for a virtual or a plastic card.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { changeCard } from '../../application/changeCard.ts';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { changesOf } from '../actions/changesOf.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { inGroups } from '../cards/shownNumber.ts';

/** Asks for a one-time code, activates the card, and puts the page that tells so in the place of this one. */
export function useActivation({ contractNumber, card }: CardArguments, onFailed = () => {}) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  const { submit, isSending } = useOrder({
    kind: 'card activation',
    subject: card.pcid,
    mayRepeat: true,
    name: () => `${texts.tiroCardsActivationTitle}: ${inGroups(card.cardNumber)}`,
    details: () => ({ contractNumber, pcid: card.pcid, change: 'activate' }),
    prove: () => askForCode(core, 'cardActivation'),
    send: (_: undefined, proof) =>
      changeCard(changesOf(di, contractNumber), card, 'activate', () =>
        cardRepository(di).activateCard({ contractNumber, pcid: card.pcid }, proof),
      ),
  });

  const activate = async () => {
    const end = await submit(undefined);
    if (end.is === 'refused') {
      onFailed();
      await showCardFailure(navigator, end.failure, 'activate');
    }
    // Any end but 'done', a refusal included, leaves the customer on this page.
    if (end.is !== 'done') return;
    const { ActivationResultScreen, CardsVccActivationResultScreen } = CardsScreens;
    // Where the reply brings no card, the one this page was opened with goes on, so the result
    // page has a card either way.
    void navigator.pushReplacementTyped(
      card.isVirtualCard ? CardsVccActivationResultScreen : ActivationResultScreen,
      { entry, arguments: { contractNumber, card: end.reply ?? card } },
    );
  };
  return { activate, isLoading: isSending };
}
