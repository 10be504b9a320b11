import type { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { CmsgApi } from 'selfcareapi/cardGateway';
import { CardsSettingsToken } from './domain/CardsSettings.ts';
import { CardRepository, CardRepositoryToken } from './infrastructure/CardRepository.ts';
import { CardGatewayToken, cardGateway } from './infrastructure/gateway/cardGateway.ts';

/** They come with the first screen, and live as long as the app. */
export function registerCards(locator: ServiceLocator): void {
  if (locator.isRegistered(CardRepositoryToken)) return;
  locator.registerSingleton(
    CardRepositoryToken,
    new CardRepository(locator.get(CardContractControllerApi), locator.get(Logger)),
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
