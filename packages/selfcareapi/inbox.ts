import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  integer,
  listOf,
  model,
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

export const UserInboxItemsPagedResponse = model({
  pageSize: integer,
  page: integer,
  totalCount: integer,
  items: listOf(UserInboxItem),
});
export type UserInboxItemsPagedResponse = TypeOf<typeof UserInboxItemsPagedResponse>;

/** Whom a message is for. */
export const MessageSegment = oneOf('guest', 'prospect', 'customer', 'allUsers');
export type MessageSegment = TypeOf<typeof MessageSegment>;

export const UserInboxUnreadCountResponse = model({
  count: integer,
  categoryId: text,
  segment: MessageSegment,
});
export type UserInboxUnreadCountResponse = TypeOf<typeof UserInboxUnreadCountResponse>;

const filter = { category: text, segment: MessageSegment };

export const UserInboxApi = defineApi('UserInboxApi', 'tiro_api_zud', {
  v3UserInboxForUserGet: get('/v3/user-inbox/for-user', {
    query: { page: integer, pageSize: required(integer), ...filter },
    reply: UserInboxItemsPagedResponse,
  }),
  v3UserInboxUnreadCountGet: get('/v3/user-inbox/unread-count', {
    query: filter,
    reply: UserInboxUnreadCountResponse,
  }),
  v3UserInboxHasUnreadMessagesGet: get('/v3/user-inbox/has-unread-messages', {
    query: filter,
    reply: boolean,
  }),
  v3UserInboxFormIdGet: get('/v3/user-inbox/form/{id}', { reply: plainText }),

  v3UserInboxReadIdPost: post('/v3/user-inbox/read/{id}'),
  v3UserInboxUnreadIdPost: post('/v3/user-inbox/unread/{id}'),
  v3UserInboxArchiveIdPost: post('/v3/user-inbox/archive/{id}'),
  v3UserInboxUnarchiveIdPost: post('/v3/user-inbox/unarchive/{id}'),
});
export type UserInboxApi = ApiClient<typeof UserInboxApi>;
