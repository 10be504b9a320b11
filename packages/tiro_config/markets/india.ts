/*
 * Holds the settings of the Indian market as one constant, put together while the module loads.
 * Phone facts pass through phoneData, and dates and the first configuration come from modules that
 * the other markets use too. Contact details are written out here, with an officer for complaints.
 */
import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import type { MarketSettings } from '../settings/MarketSettings.ts';
import { dayFirst, phoneData } from './formats.ts';

/**
 * Numbers are kept without a leading 0: ten digits, the first from 6 to 9. The mobile example
 * '9123456789' fits the pattern, and the mask has a place for each of the ten.
 */
export const india: MarketSettings = {
  name: 'In',
  supportedLocales: ['en_IN', 'hi_IN'],
  shared: {
    phoneNumberConfig: {
      phoneNumberLength: 10,
      phoneNumberPattern: /^[6-9]\d{9}$/,
      country: phoneData({
        region: 'IN',
        countryName: 'India',
        phoneCode: '91',
        mobileExample: '9123456789',
        fixedLineExample: '1123456789',
        nationalMask: '0000000000',
      }),
    },
    formatConfig: dayFirst,
    currencyCode: 'inr',
    fullNameFormat: 'firstMiddleLast',
  },
  contact: {
    website: 'https://in.tiro.example',
    email: 'care@in.tiro.example',
    hotlines: ['1800-000-0000'],
    grievanceOfficer: {
      email: 'grievance@in.tiro.example',
      landline: '1800-000-0001',
      address:
        'Grievance Redressal Officer,\nCustomer Care Department\nTarvel India\n1 Example Road, New Delhi - 110001 India',
    },
  },
  applicationId: 'app.tiro.in',
  storeAppId: '1000000091',
  appCode: 'TIRO',
  defaultPosition: { latitude: 28.6139, longitude: 77.209 },
  environmentConfigSeed,
};
