/*
 * Supplies the pieces of a market's settings that say how dates and phone numbers are written. The
 * date formats are one constant that the markets share, while phoneData turns a flat list of a
 * country's facts into the nested shape that the phone settings take.
 */
import type { CountryPhoneData, FormatConfig } from 'sarvo_shared_core';

/** All four markets write dates alike. */
export const dayFirst: FormatConfig = {
  shortDateFormat: 'dd/MM',
  mediumDateFormat: 'dd/MM/yyyy',
  longDateFormat: 'dd/MM/yyyy HH:mm',
  intervalDateFormat: 'dd/MM/yyyy',
};

interface Country {
  readonly region: string;
  readonly countryName: string;
  readonly phoneCode: string;
  /** Without the digit that calls inside the country begin with. */
  readonly mobileExample: string;
  readonly fixedLineExample: string;
  readonly nationalMask: string;
}

export function phoneData({
  mobileExample,
  fixedLineExample,
  nationalMask,
  ...country
}: Country): CountryPhoneData {
  // One mask serves mobile and fixed line alike. With '9123456789' and '0000000000' the
  // international pair is '0 9123456789' and '0 0000000000'.
  const formats = (example: string) => ({
    national: { example, mask: nationalMask },
    international: { example: `0 ${example}`, mask: `0 ${nationalMask}` },
  });
  return { ...country, mobile: formats(mobileExample), fixedLine: formats(fixedLineExample) };
}
