import { record } from 'sarvo_bloc';
import type { DateTime } from 'sarvo_shared_core';

/** What a session lives on. */
export interface AuthTokens {
  readonly idToken?: string | undefined;
  readonly accessToken?: string | undefined;
  /** In seconds, from when they were given out. */
  readonly expiresIn?: number | undefined;
  readonly tokenType?: string | undefined;
  readonly refreshToken?: string | undefined;
  readonly scope?: string | undefined;
  readonly createdAt?: DateTime | undefined;
}

export const AuthTokens = (fields: AuthTokens): AuthTokens => record('AuthTokens', fields);

/** What requests carry as "authorization". */
export const asRequestHeaderToken = ({ tokenType, accessToken }: AuthTokens): string =>
  `${tokenType} ${accessToken}`;
