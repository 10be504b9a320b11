import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

/** Deleted messages are archived ones to the back-end. */
type InboxMark = 'read' | 'unread' | 'archived' | 'unarchived';

export interface InboxChange {
  readonly id: string;
  readonly mark: InboxMark;
}

/**
 * What has become of messages, on any screen and in any tab of the browser. Whatever shows or counts messages follows
 * it, so that all of them agree.
 */
export interface InboxChanges {
  readonly changes: Observable<InboxChange>;
  /** A message has come. */
  readonly arrived: Observable<unknown>;
  tell(change: InboxChange): void;
}
export const InboxChangesToken = token<InboxChanges>('InboxChanges');
