/*
 * Holds the settings of the Indonesian market as one constant, with its contact details written
 * out here. The phone block is built by phoneData, and the date formats and configuration seed are
 * shared objects, so a change to them reaches further than this market.
 */
import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import type { MarketSettings } from '../settings/MarketSettings.ts';
import { dayFirst, phoneData } from './formats.ts';

/**
 * The pattern takes '08' and 8 to 11 digits more, so 10 to 13 in all; phoneNumberLength and the
 * mask follow the longest.
 */
export const indonesia: MarketSettings = {
  name: 'Id',
  supportedLocales: ['id_ID', 'en_ID'],
  shared: {
    phoneNumberConfig: {
      phoneNumberLength: 13,
      phoneNumberPattern: /^08\d{8,11}$/,
      country: phoneData({
        region: 'ID',
        countryName: 'Indonesia',
        phoneCode: '62',
        mobileExample: '8123456789',
        fixedLineExample: '2112345678',
        nationalMask: '0000000000000',
      }),
    },
    formatConfig: dayFirst,
    currencyCode: 'idr',
    fullNameFormat: 'firstMiddleLast',
  },
  contact: {
    website: 'https://id.tiro.example',
    email: 'care@id.tiro.example',
    hotlines: ['021 0000 0000', '021 0000 0001'],
    hasHelpCenterCard: true,
  },
  applicationId: 'app.tiro.id',
  storeAppId: '1000000062',
  appCode: 'TIRO',
  defaultPosition: { latitude: -6.2088, longitude: 106.8456 },
  environmentConfigSeed,
};
