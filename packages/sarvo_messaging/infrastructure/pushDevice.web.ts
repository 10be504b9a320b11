import { randomUuid } from 'kub_platform';
import { NEVER, Observable, share } from 'rxjs';
import type { Delivery } from '../domain/Delivery.ts';
import type { IPushDevice } from '../domain/IPushDevice.ts';

/** A browser gets as events of the back-end what phones get as push messages. Each tab has an address of its own. */
export function openPushDevice(messagesUrl: string): IPushDevice {
  const token = messagesUrl ? randomUuid() : undefined;
  return {
    received: new Observable<Delivery>((subscriber) => {
      if (!token) return;
      const events = new EventSource(`${messagesUrl}?token=${token}`);
      events.onmessage = ({ data }: MessageEvent<string>) => subscriber.next(JSON.parse(data));
      return () => events.close();
    }).pipe(share()),
    tapped: NEVER,
    tokenChanged: NEVER,
    getToken: async () => token,
    allowNotifications: async () => {},
    clearNotifications: async () => {},
  };
}
