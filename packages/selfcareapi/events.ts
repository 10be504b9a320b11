/*
 * Posts app events in batches, each with the device it came from and its time. No reply is
 * declared, so the caller learns nothing about single events.
 */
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
  word,
} from 'sarvo_api';

export const DeviceInfoDto = model({
  deviceId: text,
  pushToken: text,
  /** The customer as web analytics know them. */
  googleId: text,
  appVersion: word,
});
export type DeviceInfoDto = TypeOf<typeof DeviceInfoDto>;

const EventDataDto = model({
  eventName: word,
  category: text,
  label: text,
  properties: jsonObject,
  userProperties: jsonObject,
});

/**
 * The device is repeated in each entry, so one batch may mix devices. Its own fields may still be
 * absent.
 */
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
