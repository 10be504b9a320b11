/*
 * Describes how an account is made, and how a signed-in customer changes an email address. Sign-up
 * begins with the id of a verification session and yields a sign-up session id, which the later
 * paths need, and the second identifiers on offer. The customer then gives an identifier, by the
 * general step or by the one for email, and the last step sends the password. Its reply can carry
 * tokens, a token error and a pairing session, so a new account may exist although no tokens came.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  listOf,
  model,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { NewPasswordRequest, SecondIdentifierVerificationRequest, UserSecondIdType } from './common.ts';
import { AuthErrorResponse } from './errors.ts';
import { VindarIdentifierPairingSessionResponse } from './pairing.ts';
import { AuthResponse } from './token.ts';

/**
 * Both fields are required, unlike in the recovery sessions, so the caller can go on without
 * checking that they are there.
 */
export const StartUserSignUpSessionResponse = model({
  sessionId: required(text),
  available2ndIds: required(listOf(UserSecondIdType)),
});
export type StartUserSignUpSessionResponse = TypeOf<typeof StartUserSignUpSessionResponse>;

/**
 * Sign-up and `ChangeEmailApi` share this body, so a field added for one is sent by both. `otp`
 * may be absent, but `isScraped` has to be given even when it is false.
 */
export const SetEmailSecondIdentifierRequest = model({
  email: required(text),
  /** The token that proves the code. */
  otp: text,
  /** The customer picked the address from the device's accounts. */
  isScraped: required(boolean),
});
export type SetEmailSecondIdentifierRequest = TypeOf<typeof SetEmailSecondIdentifierRequest>;

/** A new account, and the tokens of its first session or why there are none. */
const PasswordSignUpCompleteResponse = model({
  newUserName: text,
  authorizeLoginSessionId: text,
  vindarIdentifierPairingSession: VindarIdentifierPairingSessionResponse,
  token: AuthResponse,
  tokenError: AuthErrorResponse,
});

/** Comes with status 400. */
export const SignUpErrorResponse = model({
  message: text,
  errorType: oneOf(
    'requestRateTooLarge',
    'emailAlreadyRegistered',
    'emailInvalidFormat',
    'phoneNumberAlreadyRegistered',
    'phoneNumberInvalidFormat',
    'passwordCriteriaNotMet',
    'otpInvalid',
    'sessionIncomplete',
    'incompleteUserPersonalData',
    'existingAccountNotFound',
    'invalidRequest',
    'verificationSessionNotStarted',
    'signedUpAlready',
    'unknown',
    'secondIdNotUnique',
    'sessionNotFound',
    'secondIdNotEntered',
  ),
});

/**
 * The steps are tied together by `sessionId` in the path alone. The two identifier steps declare
 * no reply; the completing step does, because it takes the client's id and secret with the
 * password and can answer with tokens.
 */
export const TIROSignUpV5Api = defineApi('TIROSignUpV5Api', 'identity_api_zud', {
  tiroV5SignUpPost: post('/tiro/v5/sign-up', {
    body: model({ verificationSessionId: required(text), deviceId: required(text) }),
    reply: StartUserSignUpSessionResponse,
  }),
  tiroV5SignUpSessionIdSecondIdentifierPost: post('/tiro/v5/sign-up/{sessionId}/second-identifier', {
    body: SecondIdentifierVerificationRequest,
  }),
  tiroV5SignUpSessionIdEmailSecondIdentifierPost: post(
    '/tiro/v5/sign-up/{sessionId}/email-second-identifier',
    { body: SetEmailSecondIdentifierRequest },
  ),
  tiroV5SignUpSessionIdCompleteWithPasswordPost: post('/tiro/v5/sign-up/{sessionId}/completeWithPassword', {
    body: NewPasswordRequest,
    reply: PasswordSignUpCompleteResponse,
  }),
});
export type TIROSignUpV5Api = ApiClient<typeof TIROSignUpV5Api>;

/** For a customer who is signed in. */
export const ChangeEmailApi = defineApi('ChangeEmailApi', 'identity_api_zud', {
  usersChangeEmailPost: post('/users/change-email', { body: SetEmailSecondIdentifierRequest }),
});
export type ChangeEmailApi = ApiClient<typeof ChangeEmailApi>;
