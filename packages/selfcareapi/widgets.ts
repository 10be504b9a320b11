import {
  type ApiClient,
  boolean,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { contentLanguage } from './contentLanguage.ts';

export const UserStatusEnum = oneOf('guest', 'registered', 'client', 'activeClient');
export type UserStatusEnum = TypeOf<typeof UserStatusEnum>;

const WidgetDto = model({
  id: text,
});

const UserWidgetsDto = model({
  widgets: listOf(WidgetDto),
});

export const UserWidgetsApi = defineApi('UserWidgetsApi', 'tiro_api_zud', {
  userWidgetsGet: get('/user-widgets', {
    query: { status: required(UserStatusEnum) },
    reply: UserWidgetsDto,
  }),
});
export type UserWidgetsApi = ApiClient<typeof UserWidgetsApi>;

const ActionBeltWidgetsDto = model({
  widgetIds: listOf(text),
});

const ActionBeltWidget = model({
  id: text,
  title: text,
  description: text,
  actionUrl: text,
  iconUrl: text,
  trackingLabel: text,
  badge: text,
  featureFlagName: word,
});

const UserActionBeltWidgetsResponse = model({
  widgets: listOf(ActionBeltWidget),
});

const query = { status: required(UserStatusEnum), onlyEnabled: boolean };

export const ActionBeltWidgetsApi = defineApi('ActionBeltWidgetsApi', 'tiro_api_zud', {
  actionBeltWidgetsGet: get('/action-belt-widgets', { query, reply: ActionBeltWidgetsDto }),
  v2ActionBeltWidgetsGet: get('/v2/action-belt-widgets', {
    headers: { contentLanguage },
    query,
    reply: UserActionBeltWidgetsResponse,
  }),
});
export type ActionBeltWidgetsApi = ApiClient<typeof ActionBeltWidgetsApi>;
