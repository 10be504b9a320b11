import { token } from 'sarvo_core';
import type { FormatConfig } from '../dates/marketDates.ts';
import type { FullNameFormat } from '../names/fullName.ts';

interface PhoneFormat {
  readonly example: string;
  /** Each "0" stands for a digit; everything else is shown as it is. */
  readonly mask: string;
}

/** How the phone numbers of a country are written. */
export interface CountryPhoneData {
  /** "VN" */
  readonly region: string;
  readonly countryName: string;
  readonly phoneCode: string;
  readonly mobile: { readonly national: PhoneFormat; readonly international: PhoneFormat };
  readonly fixedLine: { readonly national: PhoneFormat; readonly international: PhoneFormat };
}

export interface PhoneNumberConfig {
  readonly phoneNumberLength: number;
  readonly phoneNumberPattern: RegExp;
  /** Shown before a masked number. */
  readonly phoneNumberPrefix?: string;
  readonly country: CountryPhoneData;
}
export const PhoneNumberConfig = token<PhoneNumberConfig>('PhoneNumberConfig');

/** How a market writes phone numbers, dates, names and amounts. */
export interface SarvoSharedSettings {
  readonly phoneNumberConfig: PhoneNumberConfig;
  readonly formatConfig: FormatConfig;
  readonly currencyCode: string;
  readonly fullNameFormat: FullNameFormat;
}
