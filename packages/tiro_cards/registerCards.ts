import { KubStorageProvider, StorageInstance } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { CmsgApi } from 'selfcareapi/cardGateway';
import { ProductChangesToken } from 'tiro_domain';
import { CardGuesses, CardGuessesToken } from './application/CardGuesses.ts';
import { RecentChanges, RecentChangesToken } from './application/RecentChanges.ts';
import { CardsSettingsToken } from './domain/CardsSettings.ts';
import { CardRepository, CardRepositoryToken } from './infrastructure/CardRepository.ts';
import { CardGatewayToken, cardGateway } from './infrastructure/gateway/cardGateway.ts';

/** They come with the first screen, and live as long as the app. */
export function registerCards(locator: ServiceLocator): void {
  if (locator.isRegistered(CardRepositoryToken)) return;
  const logger = locator.get(Logger);
  const repository = new CardRepository(locator.get(CardContractControllerApi), logger);
  locator.registerSingleton(CardRepositoryToken, repository);
  locator.registerSingleton(RecentChangesToken, new RecentChanges());
  locator.registerSingleton(
    CardGuessesToken,
    new CardGuesses({
      storage: locator.get(KubStorageProvider, StorageInstance.persistant),
      repository,
      changes: locator.get(ProductChangesToken),
      logger,
    }),
  );
  locator.registerSingleton(
    CardGatewayToken,
    cardGateway({
      client: locator.get(HttpClient, CmsgApi.httpClient),
      users: locator.get(ICurrentUserRepository),
      baseUrls: locator.get(CardsSettingsToken).cmsgBaseUrl,
    }),
  );
}
