/*
 * Describes the requests that change a customer's phone number, all within one session. Starting
 * it tells whether a login comes first, made up of user name or number, second identifier and
 * password, or whether the new number can be sent directly. A one-time password then confirms that
 * number.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  fixed,
  integer,
  listOf,
  model,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { OtpVerificationRequest, SecondIdentifierVerificationRequest, UserSecondIdType } from './common.ts';

/**
 * With "login" the login requests come before the new number; with "setPhoneNumber" they are
 * skipped.
 */
export const StartChangePhoneNumberSessionResponse = model({
  sessionId: text,
  /** What comes next: the customer signs in within the session, or names the new number at once. */
  result: oneOf('login', 'setPhoneNumber'),
});
export type StartChangePhoneNumberSessionResponse = TypeOf<typeof StartChangePhoneNumberSessionResponse>;

/**
 * The session id in this reply is named for the verification of the user name and is apart from
 * the one in the path.
 */
const LoginPhoneNumberResponse = model({
  available2ndIds: listOf(UserSecondIdType),
  usernameVerificationSessionId: text,
});

/**
 * Both roots are in use at once: the session is started under the newer one, while login and the
 * new number go to the older one. They are not interchangeable.
 */
const older = '/users/change-phone-number-session';
const newer = '/v2/users/change-phone-number-session';

/**
 * The password request has its "V2" behind the older root, not in front as the newer root has it.
 * Confirming the new number exists under both roots, but only the newer one declares a reply,
 * which tells whether an extra step is left.
 */
export const ChangePhoneNumberApi = defineApi('ChangePhoneNumberApi', 'identity_api_zud_authorized', {
  v2UsersChangePhoneNumberSessionPost: post(newer, {
    query: { app: fixed('tiro') },
    reply: StartChangePhoneNumberSessionResponse,
  }),
  usersChangePhoneNumberSessionSessionIdLoginPhoneNumberPost: post(
    `${older}/{sessionId}/login/phone-number`,
    {
      /** The number may be a user name, too. */
      body: model({ phoneNumber: required(text), deviceId: required(text) }),
      reply: LoginPhoneNumberResponse,
    },
  ),
  usersChangePhoneNumberSessionSessionIdLoginSecondIdVerificationPost: post(
    `${older}/{sessionId}/login/second-id-verification`,
    { body: SecondIdentifierVerificationRequest, reply: model({ passwordLength: integer }) },
  ),
  usersChangePhoneNumberSessionV2SessionIdLoginPasswordPost: post(`${older}/V2/{sessionId}/login/password`, {
    body: model({ password: required(text) }),
  }),
  usersChangePhoneNumberSessionSessionIdNewPhoneNumberPost: post(`${older}/{sessionId}/new-phone-number`, {
    body: model({ phoneNumber: required(text) }),
  }),
  usersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost: post(
    `${older}/{sessionId}/new-phone-number/otp-verification`,
    { body: OtpVerificationRequest },
  ),
  v2UsersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost: post(
    `${newer}/{sessionId}/new-phone-number/otp-verification`,
    { body: OtpVerificationRequest, reply: model({ extraStepToComplete: boolean }) },
  ),
});
export type ChangePhoneNumberApi = ApiClient<typeof ChangePhoneNumberApi>;
