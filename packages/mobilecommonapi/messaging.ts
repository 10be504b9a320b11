/*
 * Describes the back-end's calls for push messages as data: a path with its body or query for
 * each. `MessagingApi.over(client)` turns the table into callable methods that send through that
 * client.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  del,
  mapOf,
  model,
  named,
  oneOf,
  optional,
  post,
  text,
} from 'sarvo_api';

const PushNotificationTrackingStatus = oneOf('delivered', 'read', 'error');

/**
 * The test push takes its text as `message`, because `body` among the arguments is already the
 * JSON map; `named` ties it to the query name 'body'.
 */
export const MessagingApi = defineApi('MessagingApi', 'mc_api_zud', {
  commonNotificationsMessagingTokenPost: post('/common/notifications/messaging-token', {
    body: model({ deviceMessagingToken: text, encoded: boolean, deviceId: text }),
  }),
  commonNotificationsMessagingTokenTokenDelete: del('/common/notifications/messaging-token/{token}'),
  /** Passes while a sign-out runs. */
  commonNotificationsMessagingTokenDeletePost: post('/common/notifications/messaging-token/delete', {
    body: model({ deviceMessagingToken: text, encoded: boolean }),
  }),
  /** Asks for a push message to this device, to try it out. */
  commonNotificationsTestNotifyPost: post('/common/notifications/test/notify', {
    query: { title: text, message: named('body', text) },
    body: optional(mapOf(text)),
  }),
  commonNotificationsTrackPushNotificationStatusPost: post(
    '/common/notifications/track/push-notification-status',
    { body: model({ messageId: text, status: PushNotificationTrackingStatus }) },
  ),
});
/**
 * Shares its name with the table, so one import brings both the value and the type.
 */
export type MessagingApi = ApiClient<typeof MessagingApi>;
