/*
 * Describes a step of legal weight with its place, time and attributes, and the contract for
 * saving it. A caller fills one request and awaits a Result, so a failed save comes back as a
 * value. The token is the key under which an implementation is registered and found.
 */
import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { DateTime } from 'sarvo_shared_core';
import type { LegalEventAttributeType, LegalEventCategory, LegalEventType } from 'selfcareapi/legalLogs';

/** A consent of the customer, or another step that may have to be proven later. */
export interface LegalLogRequest {
  readonly type: LegalEventType;
  readonly category: LegalEventCategory;
  readonly dateTime: DateTime;
  readonly attributes: readonly LegalLogAttribute[];
  /**
   * Required, unlike the three fields below: a request can't be built without a place.
   */
  readonly location: { readonly latitude: number; readonly longitude: number };
  readonly imeiCode?: string | undefined;
  readonly deviceId?: string | undefined;
  readonly ipAddress?: string | undefined;
}

export interface LegalLogAttribute {
  readonly type: LegalEventAttributeType;
  readonly value?: string | undefined;
}

/**
 * With a single case, a caller learns that saving failed but not why.
 */
export const LegalLogFailure = union('LegalLogFailure', { notExpected: () => ({}) });
export type LegalLogFailure = CaseOf<typeof LegalLogFailure>;

export interface ILegalLogRepository {
  saveLegalLog(request: LegalLogRequest): Promise<Result<void, LegalLogFailure>>;
}
export const ILegalLogRepository = token<ILegalLogRepository>('ILegalLogRepository');
