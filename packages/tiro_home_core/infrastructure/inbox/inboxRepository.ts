/*
 * Reads the customer's inbox and changes the marks of its messages. Lists and unread counts share
 * `filter`, so both cover the same segment and category. `mark` posts a change and then announces
 * it through the shared `InboxChanges`, which is how other parts learn of it. All calls go through
 * `ask` and so end in the same failure.
 */
import type { Page } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import {
  Failure,
  ICurrentUserRepository,
  IFeatureFlagRepository,
  Logger,
  removeMarkdown,
  type SignOnStatus,
  tidy,
} from 'sarvo_shared_core';
import { type MessageSegment, UserInboxApi, type UserInboxItem } from 'selfcareapi/inbox';
import { type InboxChange, InboxChangesToken } from '../../domain/inbox/InboxChanges.ts';
import { allCategoryId, type InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { unescapeText } from './unescapeText.ts';

/**
 * Not the same names as in `userStatuses`: a registered customer is 'prospect' here but
 * 'registered' there, so one table can't replace the other.
 */
const segments: Readonly<Record<SignOnStatus, MessageSegment>> = {
  anonymous: 'guest',
  registered: 'prospect',
  client: 'customer',
};

export const inboxPageSize = 10;

/** The lender's messages to the customer. */
export function inboxRepository(di: ServiceLocator) {
  const api = di.get(UserInboxApi);
  const logger = di.get(Logger);
  const changes = di.get(InboxChangesToken);
  // The keys are the possible values of `mark`, so a change finds its endpoint by lookup.
  const marks = {
    read: api.v3UserInboxReadIdPost,
    unread: api.v3UserInboxUnreadIdPost,
    archived: api.v3UserInboxArchiveIdPost,
    unarchived: api.v3UserInboxUnarchiveIdPost,
  };
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger,
      message: 'Unexpected error in inbox repository',
    });
  // Evaluated for each request, so a changed flag counts from the next one. While it is off, the
  // field is left out, not sent as false.
  const testMessages = () =>
    di.get(IFeatureFlagRepository).isEnabledCached('us_82942_inbox_recieve_test_messages')
      ? { xTest: true }
      : {};
  const filter = async (categoryId: string) => {
    const user = await di.get(ICurrentUserRepository).getCurrentUser();
    // Without a user the segment is that of anonymous ones, 'guest'.
    return {
      segment: segments[user?.signOnState ?? 'anonymous'],
      category: categoryId === allCategoryId ? undefined : categoryId,
      ...testMessages(),
    };
  };
  return {
    getInboxList: (categoryId: string, page: number) =>
      ask<Page<InboxMessage> & { readonly totalCount: number }>(async () => {
        const wanted = { page, pageSize: inboxPageSize, ...(await filter(categoryId)) };
        const { items = [], totalCount = 0 } = await api.v3UserInboxForUserGet(wanted);
        // Unusable items vanish but `totalCount` stays as sent: of 10 items with one lacking its
        // date, 9 are returned. A short page therefore doesn't mean the last page.
        return { items: items.flatMap(toMessage), totalCount };
      }),
    getUnreadCount: (categoryId: string) =>
      ask(async () => (await api.v3UserInboxUnreadCountGet(await filter(categoryId))).count ?? 0),
    /** The message's content, as a form. */
    getInboxMessage: (id: string) =>
      ask(async () => unescapeText(await api.v3UserInboxFormIdGet({ id, ...testMessages() }))),
    /** Whatever shows or counts messages hears of it, once the back-end has taken it. */
    mark: ({ id, mark }: InboxChange) =>
      ask(async () => {
        await marks[mark]({ id, ...testMessages() });
        // Reached only when the post has succeeded; if it throws, listeners hear nothing and keep
        // their state.
        changes.tell({ id, mark });
      }),
  };
}
export type InboxRepository = ReturnType<typeof inboxRepository>;

/** None where it lacks what every message has. */
function toMessage(item: UserInboxItem): readonly InboxMessage[] {
  const { id, title = '', text = '', categoryId = '', archived = false, dateReceived } = item;
  // An empty id counts as missing too, since no later call could name the message.
  if (!id || dateReceived === undefined) return [];
  const { imageUrl, dateRead, externalMessageId } = item;
  const textPreview = tidy(removeMarkdown(text));
  return [
    {
      id,
      title,
      textPreview,
      imageUrl,
      categoryId,
      archived,
      dateRead,
      externalMessageId,
      dataReceived: dateReceived,
    },
  ];
}
