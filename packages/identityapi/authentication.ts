/*
 * Describes the requests that sign in or identify a customer, with the shapes of their bodies and
 * replies. The first request takes a phone number and device id and replies with a session id; the
 * other paths carry such an id. Identification is started by one request and its outcome is
 * fetched by another. Several replies also carry a separate login session id, which must not be
 * confused with the one in the path.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  get,
  integer,
  json,
  listOf,
  model,
  number,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { NewPasswordRequest, OtpVerificationRequest, SecondIdentifierVerificationRequest } from './common.ts';
import { AuthErrorResponse } from './errors.ts';
import { AuthResponse } from './token.ts';

/** Which second identifiers a customer may prove. */
export const SecondIdentifierTypes = model({
  none: boolean,
  idCard: boolean,
  pan: boolean,
  ktp: boolean,
  /** The number of a loan. */
  lan: boolean,
  selfie: boolean,
  dateOfBirth: boolean,
  email: boolean,
});
/**
 * The type shares its name with the model and is derived from it, so a field is added in the model
 * alone and both stay in step.
 */
export type SecondIdentifierTypes = TypeOf<typeof SecondIdentifierTypes>;

/**
 * Holds two different session ids: sessionId belongs to this flow, loginSessionId to the login
 * that may follow at once.
 */
export const AuthenticationStartResponse = model({
  sessionId: text,
  /** Set when the password is all that is missing. */
  loginSessionId: text,
  passwordLength: integer,
});
export type AuthenticationStartResponse = TypeOf<typeof AuthenticationStartResponse>;

/**
 * Offers just one alternative step, unlike the five in the authenticate result, so the two can't
 * share a model.
 */
const AuthenticationOtpResponse = model({
  allowed2ndIds: SecondIdentifierTypes,
  allowedAlternativeSteps: model({ escape: boolean }),
});

/**
 * The outcome is spread over separate flags. The type doesn't stop several or none of them from
 * being true, so code that reads them has to settle which it tests first.
 */
export const AuthenticationIdentifyResultResponse = model({
  loginSessionId: text,
  bosResult: model({
    newCreated: boolean,
    existingUpdated: boolean,
    existingNotUpdated: boolean,
    canceled: boolean,
    failedToFinish: boolean,
  }),
  /** In seconds. */
  callAgainInterval: integer,
});
export type AuthenticationIdentifyResultResponse = TypeOf<typeof AuthenticationIdentifyResultResponse>;

/**
 * The field bosResult has other flags here than in the identify result, such as rejected and
 * clientNotFound, so code for one can't simply be used for the other. This reply names the steps
 * that may follow, but has no interval for calling again.
 */
export const AuthenticationAuthenticateResultResponse = model({
  loginSessionId: text,
  bosResult: model({
    approvedUpdated: boolean,
    approvedNotUpdated: boolean,
    canceled: boolean,
    rejected: boolean,
    clientNotFound: boolean,
    failedToFinish: boolean,
  }),
  allowedNextSteps: model({
    retry: boolean,
    escape: boolean,
    identify: boolean,
    helpdesk: boolean,
    identifyEscape: boolean,
  }),
  allowed2ndIds: SecondIdentifierTypes,
});
export type AuthenticationAuthenticateResultResponse = TypeOf<
  typeof AuthenticationAuthenticateResultResponse
>;

/**
 * There is room for a token and for a token error side by side, so a caller has to look at which
 * of them came before going on.
 */
const AuthenticationSetPasswordResponse = model({
  newUserName: text,
  authorizeLoginSessionId: text,
  token: AuthResponse,
  tokenError: AuthErrorResponse,
});

/** The session of a customer who begins with a phone number. */
export const AuthenticationApi = defineApi('AuthenticationApi', 'identity_api_zud', {
  authenticationPost: post('/authentication', {
    body: model({ phoneNumber: required(text), deviceId: required(text) }),
    reply: AuthenticationStartResponse,
  }),
  authenticationSessionIdOtpVerificationPost: post('/authentication/{sessionId}/otp-verification', {
    body: OtpVerificationRequest,
    reply: AuthenticationOtpResponse,
  }),
  authenticationSessionIdIdentifyPost: post('/authentication/{sessionId}/identify', {
    // The service wants the second field, though the app has nothing to say there.
    body: model({ userDocumentIds: required(listOf(text)), customerInfomation: json }),
    reply: model({ initialWaitTime: number }),
  }),
  authenticationSessionIdIdentifyResultGet: get('/authentication/{sessionId}/identify-result', {
    query: { attempt: required(integer) },
    reply: AuthenticationIdentifyResultResponse,
  }),
  authenticationSessionIdAuthenticateResultGet: get('/authentication/{sessionId}/authenticate-result', {
    reply: AuthenticationAuthenticateResultResponse,
  }),
  authenticationSessionIdSecondIdVerificationPost: post(
    '/authentication/{sessionId}/second-id-verification',
    { body: SecondIdentifierVerificationRequest, reply: model({ loginSessionId: text }) },
  ),
  authenticationSessionIdSetPasswordPost: post('/authentication/{sessionId}/set-password', {
    body: NewPasswordRequest,
    reply: AuthenticationSetPasswordResponse,
  }),
});
/**
 * The client's type follows from the definition above, so renaming a request or a field there
 * shows at its callers when types are checked.
 */
export type AuthenticationApi = ApiClient<typeof AuthenticationApi>;
