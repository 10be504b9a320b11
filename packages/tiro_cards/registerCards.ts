import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { CardRepository, CardRepositoryToken } from './infrastructure/CardRepository.ts';

/** They come with the first screen, and live as long as the app. */
export function registerCards(locator: ServiceLocator): void {
  if (locator.isRegistered(CardRepositoryToken)) return;
  locator.registerSingleton(
    CardRepositoryToken,
    new CardRepository(locator.get(CardContractControllerApi), locator.get(Logger)),
  );
}
