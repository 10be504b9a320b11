import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import type { MarketSettings } from '../settings/MarketSettings.ts';
import { dayFirst, phoneData } from './formats.ts';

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
  contact: {
    website: 'https://tiro.example',
    email: 'care@tiro.example',
    hotlines: ['1900 000 000', '1900 000 001'],
  },
  applicationId: 'app.tiro',
  storeAppId: '1000000084',
  appCode: 'TIRO',
  defaultPosition: { latitude: 10.776889, longitude: 106.700806 },
  environmentConfigSeed,
};
