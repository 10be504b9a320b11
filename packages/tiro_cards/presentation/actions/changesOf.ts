/*
 * Gathers, for one contract, a way to read its cards and the two objects from the locator that
 * changes are made known to.
 */
import type { ServiceLocator } from 'sarvo_core';
import { ProductChangesToken } from 'tiro_domain';
import { RecentChangesToken } from '../../application/RecentChanges.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';

/** What `changeCard` needs for a card of this contract. */
export const changesOf = (di: ServiceLocator, contractNumber: string) => ({
  // A function, so that the cards are read when asked for, not beforehand.
  getCards: () => cardRepository(di).getCards(contractNumber),
  changes: di.get(ProductChangesToken),
  recent: di.get(RecentChangesToken),
});
