/*
 * Holds the settings of the Philippine market as one constant, with a single locale and its
 * contact details written out here. The phone block is built by phoneData, and the date formats
 * and configuration seed are objects shared with other markets.
 */
import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import type { MarketSettings } from '../settings/MarketSettings.ts';
import { dayFirst, phoneData } from './formats.ts';

/**
 * A number is '09' and nine digits more, 11 in all, as are the mask's places. The mobile example
 * lacks the 0: '0' before '9123456789' fits the pattern.
 */
export const philippines: MarketSettings = {
  name: 'Ph',
  supportedLocales: ['en_PH'],
  shared: {
    phoneNumberConfig: {
      phoneNumberLength: 11,
      phoneNumberPattern: /^09\d{9}$/,
      country: phoneData({
        region: 'PH',
        countryName: 'Philippines',
        phoneCode: '63',
        mobileExample: '9123456789',
        fixedLineExample: '281234567',
        nationalMask: '00000000000',
      }),
    },
    formatConfig: dayFirst,
    currencyCode: 'php',
    fullNameFormat: 'firstMiddleLast',
  },
  contact: {
    website: 'https://ph.tiro.example',
    email: 'care@ph.tiro.example',
    hotlines: ['(02) 0000 0000', '(02) 0000 0001'],
  },
  applicationId: 'app.tiro.ph',
  storeAppId: '1000000063',
  appCode: 'TIRO',
  defaultPosition: { latitude: 14.5995, longitude: 120.9842 },
  environmentConfigSeed,
};
