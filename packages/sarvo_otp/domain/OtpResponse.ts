import { type DateTime, epochMilliseconds } from 'sarvo_shared_core';

interface OtpResponseFields {
  /** Proves that the right code was typed. */
  readonly validationToken?: string | undefined;
  /** The back-end's own session for this code. */
  readonly sessionId?: string | undefined;
  /** When the code expires. */
  readonly validTo?: DateTime | undefined;
  /** How often the current code may still be tried. */
  readonly remainingAttempts?: number | undefined;
  readonly remainingResendAttempts?: number | undefined;
  /** Until then no new code is sent. */
  readonly lockedUntil?: DateTime | undefined;
}

/** What the back-end tells of a code. Two replies are never equal, so that a second failure like the first is told again. */
export class OtpResponse implements OtpResponseFields {
  readonly validationToken: string | undefined;
  readonly sessionId: string | undefined;
  readonly validTo: DateTime | undefined;
  readonly remainingAttempts: number | undefined;
  readonly remainingResendAttempts: number | undefined;
  readonly lockedUntil: DateTime | undefined;

  constructor(fields: OtpResponseFields = {}) {
    this.validationToken = fields.validationToken;
    this.sessionId = fields.sessionId;
    this.validTo = fields.validTo;
    this.remainingAttempts = fields.remainingAttempts;
    this.remainingResendAttempts = fields.remainingResendAttempts;
    this.lockedUntil = fields.lockedUntil;
  }

  /** Whether the customer has to wait for a new code. */
  isTimeValid(now = Date.now()): boolean {
    return this.lockedUntil !== undefined && epochMilliseconds(this.lockedUntil) > now;
  }

  equals(other: unknown): boolean {
    return this === other;
  }

  toString(): string {
    return `OtpResponse(${this.validationToken === undefined ? 'no token' : 'token: ***'})`;
  }
}
