/*
 * Answers the inbox calls of a customer: lists, unread counts, one message as form markup, and the
 * marks for read and archived. Each request builds the list anew from lettersIn and lays the
 * stored marks over it, so only the marks are kept, in world.selfcare.messages. The POST routes
 * change those marks, and the next GET shows the effect.
 */
import { toIsoText } from 'sarvo_shared_core/DateTime';
import { UserInboxApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import { type Caller, inLanguageOf } from '../Caller.ts';
import { pageOf } from '../paging.ts';
import { serveApi } from '../serveApi.ts';
import { escaped } from '../standIns/page.ts';
import { onDay } from '../values.ts';
import { lettersIn } from './letters.ts';

/** What a customer did with a message; the key holds both. */
const stateOf = ({ world, account }: Caller, id: string | number) => {
  // A fresh default is stored before it is returned, because mark changes the returned object in
  // place and the change would otherwise be lost.
  const { messages } = world.selfcare;
  const key = `${account?.id} ${id}`;
  const state = messages.get(key) ?? { isRead: false, isArchived: false };
  messages.set(key, state);
  return state;
};

function messages(caller: Caller, category?: string) {
  const { world, account } = caller;
  // Guests have no letters, so their unread count is 0 and asking for a form ends in a 404.
  if (!account) return [];
  return lettersIn(world, account)
    .map((letter) => inLanguageOf(caller, letter))
    .map(({ receivedAt, extras, ...letter }) => ({
      id: letter.id,
      title: letter.title,
      text: letter.text,
      archived: stateOf(caller, letter.id).isArchived,
      dateRead: stateOf(caller, letter.id).isRead ? onDay(world, 0) : undefined,
      dateReceived: receivedAt,
      categoryId: `inboxMessageCategories-${letter.category}`,
      extras,
    }))
    .filter((it) => !it.archived && (!category || it.categoryId === category));
}

const unread = (caller: Caller, category?: string) =>
  messages(caller, category).filter((it) => !it.dateRead).length;

type State = ReturnType<typeof stateOf>;

const mark =
  (change: Partial<State>) =>
  ({ id }: { id: string | number }, caller: Caller) => {
    // Merges only the given flag, so marking a message as read leaves isArchived as it was.
    Object.assign(stateOf(caller, id), change);
  };

export const inboxRoutes = serveApi(UserInboxApi, {
  v3UserInboxForUserGet: ({ category, ...page }, caller) =>
    pageOf(
      messages(caller, category).map(({ extras, ...message }) => message),
      page,
    ),
  v3UserInboxUnreadCountGet: ({ category, segment }, caller) => ({
    count: unread(caller, category),
    categoryId: category,
    segment,
  }),
  v3UserInboxHasUnreadMessagesGet: ({ category }, caller) => unread(caller, category) > 0,
  v3UserInboxFormIdGet({ id }, caller) {
    // Looks in the list without archived messages, so an archived one is a 404 as well. Opening a
    // message does not mark it as read.
    const message = messages(caller).find((it) => it.id === id);
    if (!message) throw refusal(404);
    const { title, text, dateReceived, extras } = message;
    // Backslashes are doubled before line breaks become \n at the end. The other way round, the
    // new backslashes would be doubled too.
    const content = `<form id="message">
  <formHeaderTitle title="${escaped(title)}" date="${toIsoText(dateReceived)}" author="Tiro" />
  <formText><formText.value>${escaped(text)}</formText.value></formText>
  ${extras?.(caller.origin) ?? ''}
</form>`;
    // As a text in a program, which the app has to resolve.
    return content.replaceAll('\\', '\\\\').replaceAll('\n', '\\n');
  },
  v3UserInboxReadIdPost: mark({ isRead: true }),
  v3UserInboxUnreadIdPost: mark({ isRead: false }),
  v3UserInboxArchiveIdPost: mark({ isArchived: true }),
  v3UserInboxUnarchiveIdPost: mark({ isArchived: false }),
});
