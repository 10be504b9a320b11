/*
 * Puts a contract's cards on the screen and keeps track of which one is in front. The wrapper
 * waits for the contract unless the route came from a card's detail; the inner component then
 * joins the card list, the selection, the revealed secrets and the running change. The selection
 * is corrected during render, before offers and steps are worked out from the card. A tap in the
 * view comes back through act, which looks up the matching entry in cardActions.
 */
import { useState } from 'react';
import { isEqual } from 'sarvo_bloc';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { CardsListManagementRouteArgs } from 'tiro_domain';
import { ContractWait } from 'tiro_self_service_core/wait';
import { useTracking } from 'tiro_tracking';
import type { CardChange } from '../../application/changeCard.ts';
import { type CardOffer, type CardStep, nextStepsOf, offersOf } from '../../domain/cardOffers.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { useCards } from '../cards/useCards.ts';
import { CardsManagementView } from './CardsManagementView.tsx';
import { cardActions } from './cardActions.ts';
import { useCardChange } from './useCardChange.ts';
import { useCardSecrets } from './useCardSecrets.ts';
import { useEcommerceProblem } from './useEcommerceProblem.ts';

/** The cards of a contract, and all that their holder can do with them. */
export function CardsManagementScreen(contract: CardsListManagementRouteArgs) {
  const cards = <CardsManagement {...contract} />;
  if (contract.fromCardDetail) return cards;
  return (
    <ContractWait contractNumber={contract.contractNumber} product="creditCard">
      {cards}
    </ContractWait>
  );
}

function CardsManagement({ contractNumber, pcid }: CardsListManagementRouteArgs) {
  const core = useSarvoCore();
  const flags = useDependency(IFeatureFlagRepository);
  const isEnabled = flags.isEnabledCached.bind(flags);
  const hasCalls = core.navigator.hasScreen(CardsScreens.KycIntroScreen);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const cards = useCards(contractNumber);
  const [selected, setSelected] = useState(pcid);
  const [known, setKnown] = useState<readonly string[]>();
  const listed = cards.value?.map((it) => it.pcid);
  // The list is rebuilt on each render, so it is compared by content; comparing references would
  // set state on each render and never settle.
  if (listed && !isEqual(listed, known)) {
    setKnown(listed);
    // The one that was ordered from here comes to the front.
    const ordered = known && listed.find((it) => !known.includes(it));
    // With known [a, b] and an answer [c, a, b], c is selected. On the first answer known is
    // undefined, so the card from the route stays selected.
    if (ordered) setSelected(ordered);
  }
  // Falls back to the first card if the selected one is unset or gone, and to undefined for an
  // empty or unloaded list.
  const card = cards.value?.find((it) => it.pcid === selected) ?? cards.value?.[0];
  // It stays in front, wherever the next answer lists it.
  if (card && card.pcid !== selected) setSelected(card.pcid);
  const secrets = useCardSecrets(card?.pcid);
  const changes = useCardChange(contractNumber);
  const act = (action: CardOffer | CardStep) => {
    if (!card) return;
    // Number and CVV are hidden before the change starts, so they don't stay readable while it
    // runs.
    const change = (wished: CardChange) => {
      secrets.hide();
      return changes.run(card, wished);
    };
    void cardActions(core, { contractNumber, card }, { secrets, change })[action]();
  };
  useEcommerceProblem(card, () => act('switchEcommerce'));
  return (
    <CardsManagementView
      cards={cards}
      card={card}
      offers={card ? offersOf(card, isEnabled).filter((it) => it !== 'useAbroad' || hasCalls) : []}
      steps={card ? nextStepsOf(card, isEnabled) : []}
      secrets={secrets.shown}
      isBusy={secrets.isLoading || changes.isLoading}
      onSelected={(next) => setSelected(next.pcid)}
      onAction={act}
      onCopy={(copied) =>
        track(copied === 'number' ? 'creditCardManageCardClickCopyPan' : 'creditCardManageCardClickCopyCvv')
      }
      onOutOfSight={secrets.hide}
    />
  );
}
