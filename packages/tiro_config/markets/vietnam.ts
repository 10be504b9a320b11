/*
 * Holds the settings of the Vietnamese market as one constant. Its contact details and store
 * number come from the lender's values, which are read from environment variables when that module
 * loads, so they are fixed by the time this object exists.
 */
import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import { lender } from '../settings/lender.ts';
import type { MarketSettings } from '../settings/MarketSettings.ts';
import { dayFirst, phoneData } from './formats.ts';

/**
 * A number is 0, a digit other than 0, and eight more: ten in all, the same as phoneNumberLength
 * and the mask.
 */
export const vietnam: MarketSettings = {
  name: 'Vn',
  supportedLocales: ['vi_VN', 'en_VN'],
  shared: {
    phoneNumberConfig: {
      phoneNumberLength: 10,
      phoneNumberPattern: /^0[1-9]\d{8}$/,
      country: phoneData({
        region: 'VN',
        countryName: 'Vietnam',
        phoneCode: '84',
        mobileExample: '7555171589',
        fixedLineExample: '7410410123',
        nationalMask: '0000000000',
      }),
    },
    formatConfig: dayFirst,
    currencyCode: 'vnd',
    fullNameFormat: 'lastMidleFirst',
  },
  contact: { website: lender.website, email: lender.email, hotlines: lender.hotlines },
  applicationId: 'app.tiro',
  storeAppId: lender.storeAppId,
  appCode: 'TIRO',
  defaultPosition: { latitude: 10.776889, longitude: 106.700806 },
  environmentConfigSeed,
};
