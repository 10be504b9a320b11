import type { StoredMap, StoredValue } from 'kub_storage';
import { type DateTime, epochMilliseconds, parseDateTime, toIsoText } from 'sarvo_shared_core';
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

const fields = new Set(Object.keys(new OtpResponse()));

/** The store holds other things too, which only their fields tell apart. */
export function isStoredResponse(stored: StoredValue | undefined): stored is StoredMap {
  if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return false;
  const names = Object.keys(stored);
  return names.length > 0 && names.every((name) => fields.has(name));
}

/** Once nothing in it counts any more. */
export const endOf = ({ validTo, lockedUntil }: OtpResponse): number =>
  Math.max(0, ...[validTo, lockedUntil].flatMap((time) => (time ? [epochMilliseconds(time)] : [])));

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);
const asCount = (value: unknown) => (typeof value === 'number' ? value : undefined);

function asDateTime(value: unknown): DateTime | undefined {
  try {
    return typeof value === 'string' ? parseDateTime(value) : undefined;
  } catch {
    return undefined;
  }
}
