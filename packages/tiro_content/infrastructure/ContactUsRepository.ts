import { err } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { IEnumerationsRepository, Logger } from 'sarvo_shared_core';
import { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import type { CommunicationChannel } from '../domain/CommunicationChannel.ts';
import { attempt, type Content } from './attempt.ts';

export class ContactUsRepository {
  readonly #api: CommunicationChannelsApi;
  readonly #enumerations: IEnumerationsRepository;
  readonly #logger: Logger;

  constructor(di: ServiceLocator) {
    this.#api = di.get(CommunicationChannelsApi);
    this.#enumerations = di.get(IEnumerationsRepository);
    this.#logger = di.get(Logger);
  }

  /** In the order that the back-end wants. */
  getCommunicationChannels = async (): Content<readonly CommunicationChannel[]> => {
    const [types, channels] = await Promise.all([
      this.#enumerations.getCommunicationChannels(),
      attempt(this.#logger, 'contact us', () => this.#api.contentCommunicationChannelsGet({})),
    ]);
    if (types.isErr()) return err('failed');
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
