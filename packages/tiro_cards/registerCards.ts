/*
 * Puts the state that card screens share into the locator: one RecentChanges and one CardGuesses.
 * The persistent store, the product changes and the logger are looked up at once, so they must be
 * registered before this runs.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { ProductChangesToken } from 'tiro_domain';
import { CardGuesses, CardGuessesToken } from './application/CardGuesses.ts';
import { RecentChanges, RecentChangesToken } from './application/RecentChanges.ts';
import { cardRepository } from './infrastructure/cardRepository.ts';

/** They come with the first screen, and live as long as the app. */
export function registerCards(locator: ServiceLocator): void {
  // Several routes bring this step along; the token stands for both objects, so a later run leaves
  // them as they are.
  if (locator.isRegistered(RecentChangesToken)) return;
  locator.registerSingleton(RecentChangesToken, new RecentChanges());
  locator.registerSingleton(
    CardGuessesToken,
    new CardGuesses({
      storage: locator.get(KubStorageProvider, StorageInstance.persistant),
      repository: cardRepository(locator),
      changes: locator.get(ProductChangesToken),
      logger: locator.get(Logger),
    }),
  );
}
