import type { ServiceLocator } from 'sarvo_core';
import { ProductChangesToken } from 'tiro_domain';
import { RecentChangesToken } from '../../application/RecentChanges.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';

/** What `changeCard` needs for a card of this contract. */
export const changesOf = (di: ServiceLocator, contractNumber: string) => ({
  getCards: () => di.get(CardRepositoryToken).getCards(contractNumber),
  changes: di.get(ProductChangesToken),
  recent: di.get(RecentChangesToken),
});
