import type { UserSecondIdType } from 'identityapi/common';
import { token } from 'sarvo_core';

/** What the customer proved on the way to an account. The legal log takes it at the journey's end. */
export interface RegistrationLegalLogData {
  /** The phone number or user name whose one-time code was right. */
  verifiedIdentifier?: string | undefined;
  secondIdType?: UserSecondIdType | undefined;
  secondIdValue?: string | undefined;
}
export const RegistrationLegalLogData = token<RegistrationLegalLogData>('RegistrationLegalLogData');

export function clearLegalLogData(data: RegistrationLegalLogData): void {
  data.verifiedIdentifier = undefined;
  data.secondIdType = undefined;
  data.secondIdValue = undefined;
}
