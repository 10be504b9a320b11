import { err } from 'neverthrow';
import type { IEnumerationsRepository, Logger } from 'sarvo_shared_core';
import type { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import { ContentFailure } from 'tiro_domain';
import type { CommunicationChannel } from '../domain/CommunicationChannel.ts';
import { attemptContent, type Content } from './attemptContent.ts';

interface ContactServices {
  readonly api: CommunicationChannelsApi;
  readonly enumerations: Pick<IEnumerationsRepository, 'getCommunicationChannels'>;
  readonly logger: Logger;
}

export class ContactUsRepository {
  readonly #services: ContactServices;

  constructor(services: ContactServices) {
    this.#services = services;
  }

  /** In the order that the back-end wants. */
  getCommunicationChannels = async (): Content<readonly CommunicationChannel[]> => {
    const { api, enumerations, logger } = this.#services;
    const [types, channels] = await Promise.all([
      enumerations.getCommunicationChannels(),
      attemptContent(logger, 'contact us', () => api.contentCommunicationChannelsGet({})),
    ]);
    if (types.isErr()) return err(ContentFailure.unexpected());
    return channels.map(({ items = [] }) =>
      items
        .toSorted((one, other) => (one.orderNum ?? 0) - (other.orderNum ?? 0))
        .map(({ id, channelTypeId, channelValue: value = '' }, index) => {
          const type = types.value.items?.find((it) => it.id === channelTypeId);
          const { key = '', title = '', imageUrl: iconUrl = '' } = type ?? {};
          return { id: id ?? String(index), key, title, value, iconUrl };
        }),
    );
  };
}
