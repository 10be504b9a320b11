import type { PushMessage } from 'sarvo_shared';
import { type MessageType, messageTypes, typeOfWire } from './messageTypes.ts';

/** A push message as the device gives it. */
export interface Delivery {
  readonly id: string;
  /** None for a silent message. What it leaves out may stand in the data. */
  readonly notification?: Notice | undefined;
  /** Whatever the sender wrote. */
  readonly data: Readonly<Record<string, unknown>>;
  /** It came while the app was in front, which showed its notification itself. */
  readonly wasReceived?: boolean;
}

interface Notice {
  readonly title?: string | undefined;
  readonly body?: string | undefined;
  readonly imageUrl?: string | undefined;
}

/** None for one that breaks the agreed form: nobody knows what it is to do. */
export function readMessage({ id, notification, data }: Delivery): PushMessage | undefined {
  const { notificationType, deeplink, MSID: msId, inboxItemId, orderState, title, body, FCM_IMAGE } = data;
  const fields = { notificationType, deeplink, msId, inboxItemId, orderState };
  const notice = { title, body, imageUrl: FCM_IMAGE };
  if (!areTexts(fields) || !areTexts(notice)) return undefined;
  const message = {
    id,
    title: notification?.title || notice.title,
    text: notification?.body || notice.body,
    imageUrl: notice.imageUrl || notification?.imageUrl,
  };
  return {
    ...message,
    isDataMessage: notification === undefined || !(message.title || message.text),
    data: {
      ...fields,
      notificationType:
        fields.notificationType === undefined ? undefined : typeOfWire(fields.notificationType),
      payload: data,
    },
  };
}

/** Whether its notification is shown while the app is in front. */
export function isToBeShown({ isDataMessage, data }: PushMessage): boolean {
  const type = data?.notificationType as MessageType | undefined;
  return !isDataMessage && (type === undefined || messageTypes[type].isShown);
}

type Texts<K extends string> = Readonly<Record<K, string | undefined>>;

const areTexts = <K extends string>(values: Readonly<Record<K, unknown>>): values is Texts<K> =>
  Object.values(values).every((value) => value === undefined || typeof value === 'string');
