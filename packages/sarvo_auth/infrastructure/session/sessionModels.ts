/*
 * Translates tokens and users between three forms: the token endpoint's reply, the domain objects
 * and the maps kept in storage. Tokens from a reply and from storage both pass through `toTokens`,
 * so they are normalised alike. A user from a reply is first brought into the shape of the user
 * endpoints, which is also the stored shape.
 */
import type { AuthResponse } from 'identityapi/token';
import { CurrentUserResponse } from 'identityapi/user';
import type { StoredMap, StoredValue } from 'kub_storage';
import { dateTime, model, number, type TypeOf, text } from 'sarvo_api';
import { CurrentUser, enumValueFromString, signOnStatuses } from 'sarvo_shared_core';
import { AuthTokens } from '../../domain/session/AuthTokens.ts';

const StoredTokens = model({
  idToken: text,
  accessToken: text,
  expiresIn: number,
  tokenType: text,
  refreshToken: text,
  scope: text,
  createdAt: dateTime,
});

export const readTokens = (stored: StoredValue | undefined): AuthTokens =>
  toTokens(StoredTokens.fromJson(stored));

export const writeTokens = (tokens: AuthTokens): StoredMap => StoredTokens.toJson(tokens) as StoredMap;

/**
 * Makes `expiresIn` a whole number, so '3599.7' becomes 3599. An undefined value is kept apart,
 * because `Number` would turn it into NaN. A source without `createdAt` leaves that field
 * undefined for `AuthTokens`.
 */
export function toTokens(source: TypeOf<typeof StoredTokens> | AuthResponse): AuthTokens {
  const { idToken, accessToken, expiresIn, tokenType, refreshToken, scope } = source;
  return AuthTokens({
    idToken,
    accessToken,
    expiresIn: expiresIn === undefined ? undefined : Math.trunc(Number(expiresIn)),
    tokenType,
    refreshToken,
    scope,
    createdAt: 'createdAt' in source ? source.createdAt : undefined,
  });
}

export const readUser = (stored: StoredValue | undefined): CurrentUser =>
  CurrentUser(CurrentUserResponse.fromJson(stored));

export const writeUser = (user: CurrentUserResponse): StoredMap =>
  CurrentUserResponse.toJson(user) as StoredMap;

/** The token endpoint tells less of the customer than the user endpoints, and writes the state in its own way. */
export function toUser(reply: AuthResponse): CurrentUserResponse {
  const { id, phoneNumber, email, accessLevel, username, biometric } = reply;
  // Copied separately because the text has to be matched to one of the known states first.
  const signOnState = enumValueFromString(signOnStatuses, reply.signOnState);
  return { id, phoneNumber, email, signOnState, accessLevel, username, biometric };
}
