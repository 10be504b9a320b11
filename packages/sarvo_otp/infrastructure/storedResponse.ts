import type { StoredMap } from 'kub_storage';
import { type DateTime, parseDateTime, toIsoText } from 'sarvo_shared_core';
import { OtpResponse } from '../domain/OtpResponse.ts';

/** Also reads the body of a refusal. What is missing or can't be read is left out. */
export function readResponse(map: Readonly<Record<string, unknown>>): OtpResponse {
  return new OtpResponse({
    validationToken: asText(map.validationToken),
    sessionId: asText(map.sessionId),
    validTo: asDateTime(map.validTo),
    remainingAttempts: asCount(map.remainingAttempts),
    remainingResendAttempts: asCount(map.remainingResendAttempts),
    lockedUntil: asDateTime(map.lockedUntil),
  });
}

/** A token is used at once and never kept. */
export function writeResponse(response: OtpResponse): StoredMap {
  const { sessionId, validTo, remainingAttempts, remainingResendAttempts, lockedUntil } = response;
  return {
    sessionId,
    validTo: validTo && toIsoText(validTo),
    remainingAttempts,
    remainingResendAttempts,
    lockedUntil: lockedUntil && toIsoText(lockedUntil),
  };
}

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);
const asCount = (value: unknown) => (typeof value === 'number' ? value : undefined);

function asDateTime(value: unknown): DateTime | undefined {
  try {
    return typeof value === 'string' ? parseDateTime(value) : undefined;
  } catch {
    return undefined;
  }
}
