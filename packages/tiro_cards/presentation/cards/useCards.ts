import { useState } from 'react';
import { useDependency } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';

type Cards = readonly CardInfo[];

interface LoadedCards extends LoadedContent<Cards> {
  /** Shows a card as it is now, though the back-end tells it only with the next answer. */
  readonly show: (card: CardInfo) => void;
}

/** The cards of a contract. They load anew when something has happened to the customer's cards. */
export function useCards(contractNumber: string): LoadedCards {
  const repository = useDependency(CardRepositoryToken);
  const { refresh, value: told, ...cards } = useLoaded(() => repository.getCards(contractNumber));
  useSubscription(useDependency(ProductChangesToken).cards, refresh);
  const [changed, setChanged] = useState<{ readonly told: Cards | undefined; readonly card: CardInfo }>();
  const value =
    changed && changed.told === told
      ? told?.map((card) => (card.pcid === changed.card.pcid ? changed.card : card))
      : told;
  return { ...cards, value, show: (card) => setChanged({ told, card }) };
}
