/*
 * Describes the calls that pair a user with the contract system by a second identifier. The
 * session call takes no body and answers with a session id and the identifier types on offer; that
 * id then goes into the paths of the other two calls. An attempt sends one type with its value and
 * gets a result back, along with the types that remain, so the caller can try another one in the
 * same session or put the pairing off.
 */
import {
  type ApiClient,
  dateTime,
  defineApi,
  fixed,
  listOf,
  model,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';

/** By what the contract system recognises a customer. */
export const VindarSecondIdType = oneOf(
  'dateOfBirth',
  'idNumber',
  'panCard',
  'ktp',
  'loanAccountNumber',
  'pellorCard',
  'driversLicence',
);
export type VindarSecondIdType = TypeOf<typeof VindarSecondIdType>;

export const VindarIdentifierPairingResult = oneOf(
  'failed',
  'successfullyPaired',
  'manualIdentificationStarted',
  'duplicateAccount',
  'moreIdentifiersNeeded',
  'noIdentifiersLeft',
);
export type VindarIdentifierPairingResult = TypeOf<typeof VindarIdentifierPairingResult>;

export const VindarIdentifierPairingSessionResponse = model({
  /** Absent when there is nothing to pair. */
  sessionId: text,
  vindar2ndIdentifiers: listOf(VindarSecondIdType),
});
export type VindarIdentifierPairingSessionResponse = TypeOf<typeof VindarIdentifierPairingSessionResponse>;

/**
 * Just `result` is required, so a caller has to cope with a reply that has no list of remaining
 * types.
 */
export const VindarIdentifierPairingResponseV2 = model({
  result: required(VindarIdentifierPairingResult),
  remainingVindarIdentifiers: listOf(VindarSecondIdType),
});
export type VindarIdentifierPairingResponseV2 = TypeOf<typeof VindarIdentifierPairingResponseV2>;

/** Comes with status 429. */
export const VindarPairingErrorResponse = model({ lockedUntil: dateTime });

/**
 * `${session}` is filled in when the module loads, while `{sessionId}` has no dollar sign and
 * stays in the path as a placeholder for each call.
 */
const session = '/tiro/v2/vindar-identifier-pairing/session';

export const TiroVindarIdentifierPairingControllerV2Api = defineApi(
  'TiroVindarIdentifierPairingControllerV2Api',
  'identity_api_zud',
  {
    tiroV2VindarIdentifierPairingSessionPost: post(session, {
      reply: VindarIdentifierPairingSessionResponse,
    }),
    tiroV2VindarIdentifierPairingSessionSessionIdPairSecondIdentifierPost: post(
      `${session}/{sessionId}/pair-second-identifier`,
      {
        body: model({ type: required(VindarSecondIdType), value: required(text) }),
        reply: VindarIdentifierPairingResponseV2,
      },
    ),
    tiroV2VindarIdentifierPairingSessionSessionIdPairLaterPost: post(`${session}/{sessionId}/pair-later`, {
      query: { dismiss: fixed(true) },
    }),
  },
);
export type TiroVindarIdentifierPairingControllerV2Api = ApiClient<
  typeof TiroVindarIdentifierPairingControllerV2Api
>;
