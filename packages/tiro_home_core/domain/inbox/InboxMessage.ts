import type { DateTime } from 'sarvo_shared_core';

/** A message of the lender to one customer. */
export interface InboxMessage {
  readonly id: string;
  readonly title: string;
  /** The beginning of its text, without marks. */
  readonly textPreview: string;
  readonly imageUrl: string | undefined;
  /** Empty where it is in none. */
  readonly categoryId: string;
  readonly archived: boolean;
  /** Absent while it is unread. */
  readonly dateRead: DateTime | undefined;
  readonly dataReceived: DateTime;
  /** Tells analytics which campaign it belongs to. */
  readonly externalMessageId: string | undefined;
}

/** Stands for the messages of all categories. */
export const allCategoryId = 'allCategoryId';
