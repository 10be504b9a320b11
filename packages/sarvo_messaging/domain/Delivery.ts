import type { PushMessage } from 'sarvo_shared';
import { type MessageType, messageTypes, typeOfWire } from './messageTypes.ts';

/** A push message as the device gives it. */
export interface Delivery {
  readonly id: string;
  /** Of the notification, where there is one. */
  readonly title?: string | undefined;
  readonly body?: string | undefined;
  /** Whatever the sender wrote. */
  readonly data: Readonly<Record<string, unknown>>;
}

/** None for one that breaks the agreed form: nobody knows what it is to do. */
export function readMessage({ id, title, body, data }: Delivery): PushMessage | undefined {
  const { notificationType, deeplink, MSID: msId, inboxItemId, orderState } = data;
  const texts = { notificationType, deeplink, msId, inboxItemId, orderState };
  if (!areTexts(texts)) return undefined;
  return {
    id,
    isDataMessage: !title && !body,
    text: body,
    data: {
      ...texts,
      notificationType: texts.notificationType === undefined ? undefined : typeOfWire(texts.notificationType),
      payload: data,
    },
  };
}

/** Whether its notification is shown while the app is in front. */
export function isToBeShown(delivery: Delivery): boolean {
  const message = readMessage(delivery);
  if (message === undefined || message.isDataMessage) return false;
  const type = message.data?.notificationType as MessageType | undefined;
  return type === undefined || messageTypes[type].isShown;
}

type Texts<K extends string> = Readonly<Record<K, string | undefined>>;

const areTexts = <K extends string>(values: Readonly<Record<K, unknown>>): values is Texts<K> =>
  Object.values(values).every((value) => value === undefined || typeof value === 'string');
