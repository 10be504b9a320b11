import { NEVER, Observable, share } from 'rxjs';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import { hosts } from 'tiro_config';

/** A browser gets as events of the back-end what phones get as push messages. */
const received = new Observable<PushMessage>((subscriber) => {
  if (!hosts.messagesUrl) return;
  const events = new EventSource(hosts.messagesUrl);
  events.onmessage = ({ data }: MessageEvent<string>) => subscriber.next(JSON.parse(data));
  return () => events.close();
}).pipe(share());

export const pushMessages: IPushMessages = { received, tapped: NEVER };
