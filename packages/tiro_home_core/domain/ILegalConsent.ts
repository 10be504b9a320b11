import { token } from 'sarvo_core';

/** Knows when the customer has to be asked how the lender may judge them. */
export interface ILegalConsent {
  isDue(): Promise<boolean>;
}
export const ILegalConsent = token<ILegalConsent>('ILegalConsent');
