import { token } from 'sarvo_core';

export interface ISimService {
  /** Shows Android's phone-number picker; none on other systems. */
  getPhoneNumberFromGoogleApi(): Promise<string | null>;
  /** The national number of a picked one. */
  normalizePhone(phone: string | null): string | null;
}
export const ISimService = token<ISimService>('ISimService');
