/*
 * Describes what someone can do who can't sign in: reset a password, unblock an account, or look
 * up second identifiers and a forgotten user name. Reset and unblock work through a session: the
 * first call trades a user name, code token and device id for a session id, and the next call
 * proves a second identifier under that id. Reset has one more step, which sets the password. The
 * other two calls keep no session, so they carry the phone number and code token themselves.
 */
import { type ApiClient, defineApi, listOf, model, post, required, text } from 'sarvo_api';
import { SecondIdentifierVerificationRequest, UserSecondIdType } from './common.ts';

const RecoverySessionRequest = model({
  username: required(text),
  otpToken: required(text),
  deviceId: required(text),
});

/**
 * No field is required: a caller has to check which of the two session ids came before it goes on.
 */
const RecoverySessionResponse = model({
  sessionId: text,
  allowed2ndIds: listOf(UserSecondIdType),
  /** Set for someone who has yet to finish a registration. */
  signupSessionId: text,
});

/**
 * Reset and unblock share this object, so a change to either model reaches both flows.
 */
const start = { body: RecoverySessionRequest, reply: RecoverySessionResponse };
/**
 * It has no reply model, so this step hands no typed data to the next one; the session id from the
 * start is still what links them.
 */
const secondIdStep = { body: SecondIdentifierVerificationRequest };

export const TIROPasswordResetV2Api = defineApi('TIROPasswordResetV2Api', 'identity_api_zud', {
  tiroV2UsersResetPasswordSessionPost: post('/tiro/v2/users/reset-password-session', start),
  tiroV2UsersResetPasswordSessionSessionIdSecondIdentifierPost: post(
    '/tiro/v2/users/reset-password-session/{sessionId}/second-identifier',
    secondIdStep,
  ),
  tiroV2UsersResetPasswordSessionSessionIdCompletePost: post(
    '/tiro/v2/users/reset-password-session/{sessionId}/complete',
    {
      body: model({ newPassword: required(text), deviceId: required(text) }),
      reply: model({ loginSessionId: text }),
    },
  ),
});
export type TIROPasswordResetV2Api = ApiClient<typeof TIROPasswordResetV2Api>;

export const TIROUnblockAccountApi = defineApi('TIROUnblockAccountApi', 'identity_api_zud', {
  tiroV2UsersUnblockAccountSessionPost: post('/tiro/v2/users/unblock-account-session', start),
  tiroV2UsersUnblockAccountSessionSessionIdSecondIdentifierPost: post(
    '/tiro/v2/users/unblock-account-session/{sessionId}/second-identifier',
    secondIdStep,
  ),
});
export type TIROUnblockAccountApi = ApiClient<typeof TIROUnblockAccountApi>;

/** Which second identifiers the owner of a phone number may prove. */
export const TIROUserSecondIdentifiersApi = defineApi('TIROUserSecondIdentifiersApi', 'identity_api_zud', {
  tiroUsersSecondIdsPost: post('/tiro/users/second-ids', {
    body: model({ phoneNumber: required(text), otpToken: required(text) }),
    reply: model({ available2ndIds: listOf(UserSecondIdType) }),
  }),
});
export type TIROUserSecondIdentifiersApi = ApiClient<typeof TIROUserSecondIdentifiersApi>;

/**
 * A single call with the proof in its body. `secondIdvalue` may be left out because the type
 * "none" has no value, and its small "v" is part of the key that the model declares.
 */
export const TIROUserForgotUsernameApi = defineApi('TIROUserForgotUsernameApi', 'identity_api_zud', {
  tiroUsersForgotUsernamePost: post('/tiro/users/forgot-username', {
    body: model({
      phoneNumber: required(text),
      otpToken: required(text),
      secondIdType: required(UserSecondIdType),
      secondIdvalue: text,
    }),
    reply: model({ username: text }),
  }),
});
export type TIROUserForgotUsernameApi = ApiClient<typeof TIROUserForgotUsernameApi>;
