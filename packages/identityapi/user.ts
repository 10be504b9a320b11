/*
 * Describes the calls about the user's own account: reading the profile and status, switching
 * biometrics, logging out, deleting the account, and changing the password or second identifier.
 * No path or body names the user. For a new second identifier, one call lists the types and
 * another sends the chosen type with its value.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  del,
  get,
  listOf,
  model,
  oneOf,
  post,
  put,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { SecondIdentifierVerificationRequest, UserSecondIdType } from './common.ts';

/**
 * Every field may be absent, so a caller can't count on a name, an email or even an id being
 * there.
 */
export const CurrentUserResponse = model({
  id: text,
  firstName: text,
  middleName: text,
  lastName: text,
  phoneNumber: text,
  email: text,
  signOnState: oneOf('anonymous', 'registered', 'client'),
  /** "insider" for the lender's own staff. */
  accessLevel: word,
  username: text,
  /** Whether the customer unlocks the app by fingerprint or face. */
  biometric: boolean,
});
export type CurrentUserResponse = TypeOf<typeof CurrentUserResponse>;

/**
 * Three separate flags, of which several can be set at once; an absent flag is undefined, not
 * false.
 */
const UserAccountStatusResponse = model({
  mustChangeUsername: boolean,
  mustChangePassword: boolean,
  mustChangeSecondIdentifier: boolean,
});

/**
 * The two password calls are not interchangeable: one takes the new password as `password`, the
 * other as `newPassword` and also demands `currentPassword`.
 */
export const UserApi = defineApi('UserApi', 'identity_api_zud', {
  usersCurrentGet: get('/users/current', { reply: CurrentUserResponse }),
  usersAccountStatusGet: get('/users/account-status', { reply: UserAccountStatusResponse }),
  tiroUsersBiometricPost: post('/tiro/users/biometric', { body: model({ enabled: required(boolean) }) }),
  usersLogoutPost: post('/users/logout', {
    body: model({ reason: required(text), deviceId: required(text) }),
  }),
  /** Deletes the account. */
  usersDelete: del('/users'),
  /** A 400 tells the broken rules: `ChangePasswordErrorResponse`. */
  usersChangePasswordPost: post('/users/change-password', { body: model({ password: required(text) }) }),
  /** The same, and a 403 tells the lock: `AccountBlockedErrorResponse`. */
  v2UsersChangePasswordPost: post('/v2/users/change-password', {
    body: model({ newPassword: required(text), currentPassword: required(text) }),
  }),
  usersSecondIdTypesGet: get('/users/second-id-types', {
    reply: model({ types: required(listOf(UserSecondIdType)) }),
  }),
  usersChangeSecondIdPut: put('/users/change-second-id', { body: SecondIdentifierVerificationRequest }),
});
export type UserApi = ApiClient<typeof UserApi>;
