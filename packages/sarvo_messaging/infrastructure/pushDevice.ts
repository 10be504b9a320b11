import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { distinctUntilChanged, Observable, share } from 'rxjs';
import { type Delivery, isToBeShown } from '../domain/Delivery.ts';
import type { IPushDevice } from '../domain/IPushDevice.ts';

export function openPushDevice(_messagesUrl: string): IPushDevice {
  setNotificationHandler({
    handleNotification: async (notification) => {
      const isShown = !isPushed(notification) || isToBeShown(toDelivery(notification));
      return {
        shouldShowBanner: isShown,
        shouldShowList: isShown,
        shouldPlaySound: isShown,
        shouldSetBadge: false,
      };
    },
  });
  return {
    received: listen(addNotificationReceivedListener, toPushed),
    tapped,
    tokenChanged: listen(addPushTokenListener, ({ data }) => data as string),
    getToken: async () => ((await getDevicePushTokenAsync()).data as string) || undefined,
    async allowNotifications() {
      await setNotificationChannelAsync('qz-self-care', {
        name: 'Self care',
        description: 'Standard notifications',
        importance: AndroidImportance.MAX,
      });
      await requestPermissionsAsync();
    },
    async clearNotifications() {
      clearLastNotificationResponse();
      await dismissAllNotificationsAsync();
    },
  };
}

const tapped = new Observable<Delivery>((subscriber) => {
  const tell = ({ notification }: { readonly notification: Notification }) => {
    const delivery = toPushed(notification);
    if (delivery) subscriber.next(delivery);
    // Whoever starts the app anew has seen it.
    clearLastNotificationResponse();
  };
  const listener = addNotificationResponseReceivedListener(tell);
  const first = getLastNotificationResponse();
  if (first) tell(first);
  return () => listener.remove();
}).pipe(
  // The platform may tell of the first one twice.
  distinctUntilChanged((one, other) => one.id === other.id),
  share(),
);

function listen<E, T>(
  add: (hear: (event: E) => void) => { remove(): void },
  read: (event: E) => T | undefined,
): Observable<T> {
  return new Observable<T>((subscriber) => {
    const listener = add((event) => {
      const value = read(event);
      if (value !== undefined) subscriber.next(value);
    });
    return () => listener.remove();
  }).pipe(share());
}

/** The app's own notifications are no messages. */
const toPushed = (notification: Notification) =>
  isPushed(notification) ? toDelivery(notification) : undefined;

function isPushed({ request: { trigger } }: Notification): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

function toDelivery({ request: { identifier, content, trigger } }: Notification): Delivery {
  const pushed = trigger as {
    remoteMessage?: { data?: Delivery['data'] };
    payload?: Delivery['data'];
  } | null;
  return {
    id: identifier,
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: pushed?.remoteMessage?.data ?? pushed?.payload ?? content.data ?? {},
  };
}
