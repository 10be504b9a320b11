import { Subject } from 'rxjs';
import type { InboxChange, InboxChanges } from '../../domain/inbox/InboxChanges.ts';

export function createInboxChanges(): InboxChanges {
  const changes = new Subject<InboxChange>();
  return { changes, tell: (change) => changes.next(change) };
}
