import {
  type ApiClient,
  dateTime,
  defineApi,
  jsonObject,
  listOf,
  model,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';

export const DeviceInfoDto = model({
  deviceId: text,
  pushToken: text,
  /** The customer as web analytics know them. */
  googleId: text,
  appVersion: text,
});
export type DeviceInfoDto = TypeOf<typeof DeviceInfoDto>;

export const EventDataDto = model({
  eventName: text,
  category: text,
  label: text,
  properties: jsonObject,
  userProperties: jsonObject,
});
export type EventDataDto = TypeOf<typeof EventDataDto>;

export const ForwardEventRequest = model({
  device: required(DeviceInfoDto),
  data: required(EventDataDto),
  timestamp: required(dateTime),
});
export type ForwardEventRequest = TypeOf<typeof ForwardEventRequest>;

export const EventForwarderApi = defineApi('EventForwarderApi', 'forwarder_zud', {
  eventBulkPost: post('/event/bulk', { body: listOf(ForwardEventRequest) }),
});
export type EventForwarderApi = ApiClient<typeof EventForwarderApi>;
