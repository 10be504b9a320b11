/*
 * Makes the channel for inbox changes: `tell` feeds `changes`, and `arrived` is passed through
 * untouched.
 */
import { type Observable, Subject } from 'rxjs';
import type { InboxChange, InboxChanges } from '../../domain/inbox/InboxChanges.ts';

export function createInboxChanges(arrived: Observable<unknown>): InboxChanges {
  const changes = new Subject<InboxChange>();
  return { changes, arrived, tell: (change) => changes.next(change) };
}
