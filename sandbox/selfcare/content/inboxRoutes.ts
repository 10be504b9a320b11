import { toIsoText } from 'sarvo_shared_core/DateTime';
import { UserInboxApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { onDay } from '../values.ts';
import articles from './articles.json' with { type: 'json' };
import { pageOf } from './page.ts';

/** What a customer did with a message; the key holds both. */
const stateOf = ({ world, account }: Caller, id: string | number) => {
  const { messages } = world.selfcare;
  const key = `${account?.id} ${id}`;
  const state = messages.get(key) ?? { isRead: false, isArchived: false };
  messages.set(key, state);
  return state;
};

function messages(caller: Caller, category?: string) {
  if (!caller.account) return [];
  return articles.messages
    .map((it) => ({
      id: it.id,
      title: it.title,
      text: it.text,
      archived: stateOf(caller, it.id).isArchived,
      dateRead: stateOf(caller, it.id).isRead ? onDay(caller.world, 0) : undefined,
      dateReceived: onDay(caller.world, -it.daysAgo),
      categoryId: `inboxMessageCategories-${it.category}`,
    }))
    .filter((it) => !category || it.categoryId === category)
    .reverse();
}

const unread = (caller: Caller, category?: string) =>
  messages(caller, category).filter((it) => !it.dateRead && !it.archived).length;

type State = ReturnType<typeof stateOf>;

const mark =
  (change: Partial<State>) =>
  ({ id }: { id: string | number }, caller: Caller) => {
    Object.assign(stateOf(caller, id), change);
  };

export const inboxRoutes = serveApi(UserInboxApi, {
  v3UserInboxForUserGet: ({ category, ...page }, caller) => pageOf(messages(caller, category), page),
  v3UserInboxUnreadCountGet: ({ category, segment }, caller) => ({
    count: unread(caller, category),
    categoryId: category,
    segment,
  }),
  v3UserInboxHasUnreadMessagesGet: ({ category }, caller) => unread(caller, category) > 0,
  v3UserInboxFormIdGet({ id }, caller) {
    const message = messages(caller).find((it) => it.id === id);
    if (!message) throw refusal(404);
    const { title, text, dateReceived } = message;
    return `<form id="message">
  <formHeaderTitle title="${title}" date="${toIsoText(dateReceived)}" author="Tiro" />
  <formText value="${text}" />
</form>`;
  },
  v3UserInboxReadIdPost: mark({ isRead: true }),
  v3UserInboxUnreadIdPost: mark({ isRead: false }),
  v3UserInboxArchiveIdPost: mark({ isArchived: true }),
  v3UserInboxUnarchiveIdPost: mark({ isArchived: false }),
});
