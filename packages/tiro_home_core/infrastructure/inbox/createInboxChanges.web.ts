import { type Observable, Subject } from 'rxjs';
import type { InboxChange, InboxChanges } from '../../domain/inbox/InboxChanges.ts';

/** The tabs of a browser share the customer, and so the messages. */
export function createInboxChanges(arrived: Observable<unknown>): InboxChanges {
  const changes = new Subject<InboxChange>();
  const otherTabs = new BroadcastChannel('inbox');
  otherTabs.onmessage = ({ data }: MessageEvent<InboxChange>) => changes.next(data);
  return {
    changes,
    arrived,
    tell(change) {
      changes.next(change);
      otherTabs.postMessage(change);
    },
  };
}
