import { token } from 'sarvo_core';
import type { HttpClient } from 'sarvo_http';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import { CmsgApi } from 'selfcareapi/cardGateway';
import type { CardsSettings } from 'tiro_config';

interface Services {
  readonly client: HttpClient;
  readonly users: Pick<ICurrentUserRepository, 'isInsider'>;
  readonly baseUrls: CardsSettings['cmsgBaseUrl'];
}

/** Opens the gateway for what only a card's holder may know. The lender's staff have one to test. */
export type CardGateway = () => Promise<CmsgApi>;

export const cardGateway =
  ({ client, users, baseUrls }: Services): CardGateway =>
  async () => {
    const baseUrl = (await users.isInsider()) ? baseUrls.insider : baseUrls.prod;
    return CmsgApi.over({
      options: { ...client.options, baseUrl },
      send: (request) => client.send(request),
    });
  };

export const CardGatewayToken = token<CardGateway>('CardGateway');
