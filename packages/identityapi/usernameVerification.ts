/*
 * Describes two sets of calls with which a user name is verified, both built from the same three
 * step objects and differing in their paths. The start call takes a user name and device id, the
 * next sends the token for the one-time code, and its `result` tells which way to go. With
 * "need2ndId" the caller sends a second identifier and receives a login session id; the sign-up
 * results lead out of these calls to a registration.
 */
import {
  type ApiClient,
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
import { AuthenticationStartResponse } from './authentication.ts';
import { OtpVerificationRequest, SecondIdentifierVerificationRequest, UserSecondIdType } from './common.ts';

/** How it goes on once the phone number is proven: with a second identifier or with a registration. */
const ProcessResultType = oneOf('need2ndId', 'signUp', 'signUpProspect');

/**
 * Only `result` is required. Read it first: the list serves the way through a second identifier
 * and `signUpSessionId` the way to a registration, and either may be missing.
 */
const UsernameVerificationSessionOtpResponse = model({
  result: required(ProcessResultType),
  allowed2ndIds: listOf(UserSecondIdType),
  signUpSessionId: text,
});

/**
 * The login session id is required, so a reply that fits this model can be used to go on to the
 * login; the password length may be absent.
 */
export const SecondIdentifierVerificationResponse = model({
  loginSessionId: required(text),
  passwordLength: integer,
});
export type SecondIdentifierVerificationResponse = TypeOf<typeof SecondIdentifierVerificationResponse>;

/**
 * `fixed` puts `app=tiro` into the query of both start calls, so callers don't pass it themselves.
 */
const start = {
  query: { app: fixed('tiro') },
  body: model({ username: required(text), deviceId: required(text) }),
  reply: AuthenticationStartResponse,
};
/**
 * This object and the next serve both sets of calls, so a field changed here changes both.
 */
const otpStep = { body: OtpVerificationRequest, reply: UsernameVerificationSessionOtpResponse };
const secondIdStep = {
  body: SecondIdentifierVerificationRequest,
  reply: SecondIdentifierVerificationResponse,
};

/** The session in which someone who enters a phone number or user name proves who they are. */
export const UsernameVerificationSessionApi = defineApi(
  'UsernameVerificationSessionApi',
  'identity_api_zud',
  {
    usersUsernameVerificationSessionPost: post('/users/username-verification-session', start),
    usersUsernameVerificationSessionSessionIdOtpVerificationPost: post(
      '/users/username-verification-session/{sessionId}/otp-verification',
      otpStep,
    ),
    usersUsernameVerificationSessionSessionIdSecondIdVerificationPost: post(
      '/users/username-verification-session/{sessionId}/second-id-verification',
      secondIdStep,
    ),
  },
);
export type UsernameVerificationSessionApi = ApiClient<typeof UsernameVerificationSessionApi>;

/** The same steps; it also knows those who are customers without an account. */
export const UsernameVerificationV2Api = defineApi('UsernameVerificationV2Api', 'identity_api_zud', {
  v2UsersUsernameVerificationPost: post('/v2/users/username-verification', start),
  v2UsersUsernameVerificationSessionIdOtpVerificationPost: post(
    '/v2/users/username-verification/{sessionId}/otp-verification',
    otpStep,
  ),
  v2UsersUsernameVerificationSessionIdSecondIdVerificationPost: post(
    '/v2/users/username-verification/{sessionId}/second-id-verification',
    secondIdStep,
  ),
});
export type UsernameVerificationV2Api = ApiClient<typeof UsernameVerificationV2Api>;
