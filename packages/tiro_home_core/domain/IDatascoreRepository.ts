import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';

/** Knows when the customer has to agree anew to how the lender rates them. */
export interface IDatascoreRepository {
  isFirstStart(): Promise<Result<boolean, unknown>>;
  getConsentValidity(): Promise<Result<{ readonly isShow?: boolean | undefined }, unknown>>;
  /** True once the last regular consent is 30 days old. */
  shouldCheckRegularLegalConsent(): Promise<boolean>;
}
export const IDatascoreRepository = token<IDatascoreRepository>('IDatascoreRepository');
