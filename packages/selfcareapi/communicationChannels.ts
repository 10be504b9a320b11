import { type ApiClient, defineApi, get, integer, listOf, model, type TypeOf, text } from 'sarvo_api';

export const CommunicationChannel = model({
  id: text,
  channelTypeId: text,
  channelValue: text,
  orderNum: integer,
});
export type CommunicationChannel = TypeOf<typeof CommunicationChannel>;

export const CommunicationChannelsResponse = model({
  items: listOf(CommunicationChannel),
});
export type CommunicationChannelsResponse = TypeOf<typeof CommunicationChannelsResponse>;

export const CommunicationChannelsApi = defineApi('CommunicationChannelsApi', 'tiro_api_zud', {
  contentCommunicationChannelsGet: get('/content/communication-channels', {
    reply: CommunicationChannelsResponse,
  }),
});
export type CommunicationChannelsApi = ApiClient<typeof CommunicationChannelsApi>;
