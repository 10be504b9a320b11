import { err, ok, type Result } from 'neverthrow';
import { isJsonObject } from 'sarvo_http/json';
import { fromBase64Url } from 'sarvo_shared_core';
import type { AuthTokens } from './AuthTokens.ts';

type Claims = Readonly<Record<string, unknown>>;

/** What the access token says of its holder. Its signature is the back-end's to check. */
export function getPayload(tokens: AuthTokens): Claims | undefined {
  return readClaims(tokens.accessToken).unwrapOr(undefined);
}

/** The customer number, or in words why there is none. */
export function getCuid({ accessToken }: AuthTokens): Result<string, string> {
  return readClaims(accessToken).andThen(({ cuid }) =>
    typeof cuid === 'string' ? ok(cuid) : err('No CUID found'),
  );
}

/** One that is about to expire counts as expired: it would not survive the journey. */
export function isAccessTokenValid(accessToken: string | undefined): boolean {
  return expiresAt(accessToken) - Date.now() >= 60_000;
}

export function isAccessTokenExpired(accessToken: string | undefined): boolean {
  return expiresAt(accessToken) <= Date.now();
}

/** In milliseconds. A token without an end, or that can't be read, is over. */
function expiresAt(accessToken: string | undefined): number {
  const claims = readClaims(accessToken).unwrapOr(undefined);
  return typeof claims?.exp === 'number' ? claims.exp * 1000 : 0;
}

function readClaims(token: string | undefined): Result<Claims, string> {
  if (token === undefined) return err('Access token is null');
  if (token === '') return err('Access token is empty');
  const parts = token.split('.');
  if (parts.length !== 3) return err(`Invalid token length ${parts.length}`);
  const payload = parts[1] ?? '';
  if (payload.length % 4 === 1) return err('Invalid base64url string in token');
  try {
    const claims: unknown = JSON.parse(new TextDecoder().decode(fromBase64Url(payload)));
    return isJsonObject(claims) ? ok(claims) : err('Invalid payload format');
  } catch {
    return err('Invalid payload format');
  }
}
