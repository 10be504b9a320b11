import { type ApiClient, defineApi, get, integer, listOf, model, text } from 'sarvo_api';

const CommunicationChannel = model({
  id: text,
  channelTypeId: text,
  channelValue: text,
  orderNum: integer,
});

const CommunicationChannelsResponse = model({
  items: listOf(CommunicationChannel),
});

export const CommunicationChannelsApi = defineApi('CommunicationChannelsApi', 'tiro_api_zud', {
  contentCommunicationChannelsGet: get('/content/communication-channels', {
    reply: CommunicationChannelsResponse,
  }),
});
export type CommunicationChannelsApi = ApiClient<typeof CommunicationChannelsApi>;
