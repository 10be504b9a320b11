import { err } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { Failure, IEnumerationsRepository, Logger } from 'sarvo_shared_core';
import { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import type { CommunicationChannel } from '../domain/CommunicationChannel.ts';
import { attemptContent, type Content } from './attemptContent.ts';

/** The ways to reach the lender. */
export function contactUsRepository(di: ServiceLocator) {
  const api = di.get(CommunicationChannelsApi);
  const enumerations = di.get(IEnumerationsRepository);
  const attempt = attemptContent(di.get(Logger), 'contact us');
  return {
    /** In the order that the back-end wants. */
    async getCommunicationChannels(): Content<readonly CommunicationChannel[]> {
      const [types, channels] = await Promise.all([
        enumerations.getCommunicationChannels(),
        attempt(() => api.contentCommunicationChannelsGet({})),
      ]);
      if (types.isErr()) return err(Failure('unexpected'));
      return channels.map(({ items = [] }) =>
        items
          .toSorted((one, other) => (one.orderNum ?? 0) - (other.orderNum ?? 0))
          .map(({ id, channelTypeId, channelValue: value = '' }, index) => {
            const type = types.value.items?.find((it) => it.id === channelTypeId);
            const { key = '', title = '', imageUrl: iconUrl = '' } = type ?? {};
            return { id: id ?? String(index), key, title, value, iconUrl };
          }),
      );
    },
  };
}
