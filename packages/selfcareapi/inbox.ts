/*
 * Reads a user's inbox in pages, counts what is unread and moves single messages between read and
 * unread or archived and not. Lists and counts take the same filter, so a badge and the list below
 * it can cover the same messages. The calls that change a message declare no reply, so a caller
 * updates its own copy or fetches the list again.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  integer,
  listOf,
  model,
  named,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { plainText } from './plainText.ts';

export const UserInboxItem = model({
  id: text,
  title: text,
  text,
  imageUrl: text,
  archived: boolean,
  /** Absent while it is unread. */
  dateRead: dateTime,
  dateReceived: dateTime,
  categoryId: text,
  videoUrl: text,
  externalMessageId: text,
  systemCode: word,
});
export type UserInboxItem = TypeOf<typeof UserInboxItem>;

/**
 * totalCount is what tells a caller whether further pages remain, as `items` holds one page.
 */
const UserInboxItemsPagedResponse = model({
  pageSize: integer,
  page: integer,
  totalCount: integer,
  items: listOf(UserInboxItem),
});

/** Whom a message is for. */
export const MessageSegment = oneOf('guest', 'prospect', 'customer', 'allUsers');
export type MessageSegment = TypeOf<typeof MessageSegment>;

/**
 * Names a category and a segment beside the count, the same two things that the filter takes.
 */
const UserInboxUnreadCountResponse = model({
  count: integer,
  categoryId: text,
  segment: MessageSegment,
});

/**
 * Neither field is required, so a caller may narrow by one, by both or by none.
 */
const filter = { category: text, segment: MessageSegment };
/** Test messages are shown too. */
const headers = { xTest: named('X-Test', boolean) };

/**
 * The list requires pageSize but not `page`. The actions take the message's id in the path and
 * have no body; each has an opposite that undoes it.
 */
export const UserInboxApi = defineApi('UserInboxApi', 'tiro_api_zud', {
  v3UserInboxForUserGet: get('/v3/user-inbox/for-user', {
    query: { page: integer, pageSize: required(integer), ...filter },
    headers,
    reply: UserInboxItemsPagedResponse,
  }),
  v3UserInboxUnreadCountGet: get('/v3/user-inbox/unread-count', {
    query: filter,
    headers,
    reply: UserInboxUnreadCountResponse,
  }),
  v3UserInboxHasUnreadMessagesGet: get('/v3/user-inbox/has-unread-messages', {
    query: filter,
    headers,
    reply: boolean,
  }),
  v3UserInboxFormIdGet: get('/v3/user-inbox/form/{id}', { headers, reply: plainText }),

  v3UserInboxReadIdPost: post('/v3/user-inbox/read/{id}', { headers }),
  v3UserInboxUnreadIdPost: post('/v3/user-inbox/unread/{id}', { headers }),
  v3UserInboxArchiveIdPost: post('/v3/user-inbox/archive/{id}', { headers }),
  v3UserInboxUnarchiveIdPost: post('/v3/user-inbox/unarchive/{id}', { headers }),
});
export type UserInboxApi = ApiClient<typeof UserInboxApi>;
