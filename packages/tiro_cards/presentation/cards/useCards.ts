import { useMemo } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { RecentChangesToken } from '../../application/RecentChanges.ts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';

/** The cards of a contract. They load anew when something has happened to the customer's cards. */
export function useCards(contractNumber: string): LoadedContent<readonly CardInfo[]> {
  const { di } = useSarvoCore();
  const { value, ...cards } = useLoaded(() => cardRepository(di).getCards(contractNumber));
  useSubscription(useDependency(ProductChangesToken).cards, cards.refresh);
  const changed = useBloc(useDependency(RecentChangesToken));
  // Whoever compares the list with the one before sees a new one only where something has changed.
  const shown = useMemo(
    () =>
      value?.map((card) => {
        const recent = changed[card.pcid];
        return recent ? { ...card, ...recent.change } : card;
      }),
    [value, changed],
  );
  return { ...cards, value: shown };
}
