/*
 * Gives the phone's push service and its local notifications the shape of IPushDevice. Messages
 * from the push service pass through toDelivery, while those that the app shows itself carry their
 * delivery as JSON, which deliveryOf reads back on a tap. The streams are shared: the platform is
 * listened to from the first subscriber until the last one leaves, and later subscribers do not
 * get what came before.
 */
import { getApps } from '@react-native-firebase/app';
import {
  deleteToken,
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  dismissAllNotificationsAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { randomUuid } from 'kub_platform';
import type { KubStorageProvider } from 'kub_storage';
import { concatMap, defer, filter, map, merge, Observable, share, startWith } from 'rxjs';
import { SarvoCore } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { Delivery } from '../domain/Delivery.ts';
import { type IPushDevice, noPushDevice } from '../domain/IPushDevice.ts';
import { fetchPicture } from './fetchPicture.ts';

/**
 * createChannel and show must use the same id. With another one, Android makes a new channel, and
 * what the customer has set for the old one no longer applies.
 */
const channelId = 'qz-self-care';

export function openPushDevice(_messagesUrl: string, _storage: KubStorageProvider): IPushDevice {
  // A build without the push service's settings does without it.
  if (getApps().length === 0) return noPushDevice;
  const service = getMessaging();
  setNotificationHandler({
    async handleNotification({ request }) {
      // Of a message that comes while the app is in front, the app shows a notification of its own.
      const isShown = deliveryOf(request) !== undefined;
      // A push notification gives no delivery here and stays hidden, so the customer does not see
      // it twice. One without a delivery from elsewhere in the app stays hidden too.
      return {
        shouldShowBanner: isShown,
        shouldShowList: isShown,
        shouldPlaySound: isShown,
        shouldSetBadge: false,
      };
    },
  });
  // Taps come from three sources: the push service while the app runs, the message that opened the
  // app, and the app's own notifications. The second is asked for on subscribing and again
  // whenever a window opens anew; concatMap keeps these questions in order.
  return {
    received: listen<RemoteMessage>((hear) => onMessage(service, hear)).pipe(map(toDelivery), share()),
    tapped: merge(
      listen<RemoteMessage>((hear) => onNotificationOpenedApp(service, hear)).pipe(map(toDelivery)),
      defer(() => SarvoCore.I.windowOpenedAnew).pipe(
        startWith(undefined),
        concatMap(() => getInitialNotification(service)),
        filter((message) => message !== null),
        map(toDelivery),
      ),
      ownTaps,
    ).pipe(share()),
    tokenChanged: listen<string>((hear) => onTokenRefresh(service, hear)).pipe(share()),
    getToken: async () => (await getToken(service)) || undefined,
    getApnsToken: async () => (await getAPNSToken(service)) ?? undefined,
    renewToken: () => deleteToken(service),
    joinTopic: (topic) => subscribeToTopic(service, topic),
    leaveTopic: (topic) => unsubscribeFromTopic(service, topic),
    // The channel comes first because newer Androids do not ask the customer before the app has
    // one. If it cannot be made, this fails without asking.
    async allowNotifications() {
      await createChannel();
      await requestPermissionsAsync();
    },
    async show({ title, text, imageUrl }, delivery) {
      // Without it, Android shows the notification among its "Miscellaneous".
      await createChannel().catch(() => {});
      // Notification data come back on a tap, perhaps after a restart, so the whole delivery
      // travels along as text.
      const content = {
        title: title ?? null,
        body: text ?? null,
        data: { delivery: JSON.stringify(delivery) },
      };
      // Runs with the picture's file or without any. The catch below also covers a notification
      // that fails because of its picture, which is then tried once more without it.
      const show = (image?: string) =>
        scheduleNotificationAsync({
          identifier: delivery.id,
          content: { ...content, ...(image && { image }) },
          trigger: { channelId },
        });
      // Rather without its picture than not at all.
      await (imageUrl
        ? fetchPicture(imageUrl)
            .then(show)
            .catch(() => show())
        : show());
    },
    clearNotifications: dismissAllNotificationsAsync,
  };
}

/**
 * The texts must be ready before the channel's name is read. Calling this for every notification
 * makes no second channel, since the id stays the same.
 */
async function createChannel(): Promise<void> {
  const { L10nSarvoShared } = await import('sarvo_shared/texts');
  await Messages.ready();
  await setNotificationChannelAsync(channelId, {
    // As the phone's settings show it.
    name: L10nSarvoShared.notificationsFromUs,
    importance: AndroidImportance.MAX,
    enableVibrate: true,
  });
}

/**
 * The listener is added before the last response is read, so that no tap falls between the two.
 * The same tap may therefore be told twice, and is told again to a later subscription.
 */
const ownTaps = new Observable<Delivery>((subscriber) => {
  const tell = ({ notification }: NotificationResponse) => {
    const delivery = deliveryOf(notification.request);
    if (delivery) subscriber.next(delivery);
  };
  const listener = addNotificationResponseReceivedListener(tell);
  const first = getLastNotificationResponse();
  if (first) tell(first);
  return () => listener.remove();
});

/** None where the push service has shown the notification, or another part of the app. */
function deliveryOf({
  content,
  trigger,
}: NotificationResponse['notification']['request']): Delivery | undefined {
  // A trigger is null for some local notifications and need not have a type, hence both checks
  // before the comparison.
  const isPushed = trigger !== null && 'type' in trigger && trigger.type === 'push';
  const delivery = isPushed ? undefined : content.data?.delivery;
  return typeof delivery === 'string' ? JSON.parse(delivery) : undefined;
}

/**
 * The function that `add` returns takes the listener away again, and serves as the teardown.
 */
const listen = <T>(add: (hear: (event: T) => void) => () => void): Observable<T> =>
  new Observable((subscriber) => add((event) => subscriber.next(event)));

/**
 * A message without an id gets a random one, so two of them are not taken for the same. The
 * notification stays undefined for a silent message, which readMessage relies on.
 */
function toDelivery({ messageId, notification, data = {} }: RemoteMessage): Delivery {
  return {
    id: messageId ?? randomUuid(),
    notification: notification && {
      title: notification.title,
      body: notification.body,
      imageUrl: notification.android?.imageUrl,
    },
    data,
  };
}
