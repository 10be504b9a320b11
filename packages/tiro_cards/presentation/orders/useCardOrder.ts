/*
 * Supplies the order of a new card to the shared order mechanism: how it is named, proved, sent
 * and announced. A code is asked for first, and its proof goes along with the request.
 */
import { useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { BegunStoreToken } from 'sarvo_shared';
import { useOrder } from 'sarvo_shared/once';
import { ProductChangesToken } from 'tiro_domain';
import { changeIncentives } from '../../application/changeIncentives.ts';
import { cardStateOf } from '../../domain/CardInfo.ts';
import type { CardArguments } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { inGroups } from '../cards/shownNumber.ts';
import { orderFor } from './cardOrders.ts';

/** Orders a plastic card in the place of another, once. */
export function useCardOrder({ contractNumber, card }: CardArguments) {
  const core = useSarvoCore();
  const { pcid, isVirtualCard, cardNumber } = card;
  const repository = cardRepository(core.di);
  return useOrder({
    kind: 'card replacement',
    // The choice is not part of this, so ending the card now or later counts as an order for the
    // same card.
    parts: () => [pcid],
    name: (_cancelsNow: boolean) => `${texts[orderFor(card).appBarTitle]}: ${inGroups(cardNumber)}`,
    prove: () => askForCode(core, 'cardReplacement'),
    async send(cancelOriginalCard, proof, _, mark) {
      // Only a customer who gives up a virtual card is spared the fee.
      const order = { cancelOriginalCard, suppressFee: isVirtualCard };
      const answer = await repository.replaceCard({ contractNumber, pcid }, proof, order);
      // Rewards move only after a successful order, and only away from a virtual card; a plastic
      // one is replaced without touching them.
      if (answer.isOk() && isVirtualCard) {
        const store = core.di.get(BegunStoreToken);
        await changeIncentives({ store, repository }, { mark, details: { contractNumber } });
      }
      // The answer to the order is returned, whatever the change of incentives came to.
      return answer;
    },
    details: () => ({ contractNumber, pcid, replaced: cardStateOf(card), isVirtualCard }),
    onEnd({ is }) {
      // Any end but a refusal announces a change, as the card may be on its way even without a
      // clear answer.
      if (is !== 'refused') core.di.get(ProductChangesToken).underWay.next('card');
    },
  });
}
