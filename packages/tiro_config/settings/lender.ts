/*
 * Collects the lender's own details from environment variables, once, on import. A variable that
 * is set wins even when it is blank, because `??` passes over only undefined and null. An unset
 * one gets the invented value with a local back-end, and an empty string with any https one, so
 * users of these values must expect empty strings. Details with several parts are written in one
 * variable and split at the commas.
 */
import { invented } from './backEnd.ts';

/**
 * '1900 000 000, 1900 000 001' gives two numbers without the blank between them. An empty text
 * gives [''], not an empty list: split returns at least one part, which is what makes the cast to
 * a non-empty tuple hold. So a missing value shows as an empty first entry, and the length does
 * not tell. Commas inside a part split it too; whoever reads such a list has to join the pieces
 * again, as is done for the account's holder.
 */
const listed = (text: string) => text.split(',').map((it) => it.trim()) as [string, ...string[]];

/**
 * What the lender brings besides addresses (`hosts.ts`): how to reach him, where to pay him, and by what other firms
 * know him. `.env.example` lists the variables.
 */
export const lender = {
  website: process.env.EXPO_PUBLIC_SITE_URL ?? invented('https://tiro.example'),
  email: process.env.EXPO_PUBLIC_EMAIL ?? invented('care@tiro.example'),
  hotlines: listed(process.env.EXPO_PUBLIC_HOTLINES ?? invented('1900 000 000, 1900 000 001')),
  storeAppId: process.env.EXPO_PUBLIC_STORE_APP_ID ?? invented('1000000084'),
  /** Holder, bank and number. */
  collectionAccount: listed(
    process.env.EXPO_PUBLIC_COLLECTION_ACCOUNT ??
      invented(
        'Tarvel Vietnam Finance Company Limited, Bank for Industry and Trade of Vietnam (Vietinbank), 100000000000',
      ),
  ),
  payooMerchantId: process.env.EXPO_PUBLIC_PAYOO_MERCHANT ?? invented('1000'),
  onePayReturnUrl:
    process.env.EXPO_PUBLIC_ONEPAY_RETURN_URL ?? invented('https://onepay-return.tiro.example/'),
  vnPayTerminal: process.env.EXPO_PUBLIC_VNPAY_TERMINAL ?? invented('TIROTEST'),
  zaloPayAppId: process.env.EXPO_PUBLIC_ZALOPAY_APP ?? invented('1000'),
  grabmoca: {
    clientId: process.env.EXPO_PUBLIC_GRABMOCA_CLIENT ?? invented('1'.repeat(32)),
    host: process.env.EXPO_PUBLIC_GRABMOCA_HOST ?? invented('partner-gw.grabmoca.example'),
    testClientId: process.env.EXPO_PUBLIC_GRABMOCA_TEST_CLIENT ?? invented('0'.repeat(32)),
    testHost: process.env.EXPO_PUBLIC_GRABMOCA_TEST_HOST ?? invented('partner-gw.staging.grabmoca.example'),
  },
  viettelReturnHost:
    process.env.EXPO_PUBLIC_VIETTEL_RETURN_HOST ?? invented('viettelmoney-return.tiro.example'),
  trueId: process.env.EXPO_PUBLIC_TRUEID_HOST ?? invented('trueid.example'),
  testTrueId: process.env.EXPO_PUBLIC_TRUEID_TEST_HOST ?? invented('staging.trueid.example'),
  analyticsId: process.env.EXPO_PUBLIC_ANALYTICS_ID ?? invented('UA-10000000-1'),
  marketing: {
    url: process.env.EXPO_PUBLIC_MARKETING_URL ?? invented('https://marketing.tiro.example/t/mobile'),
    tenant: process.env.EXPO_PUBLIC_MARKETING_TENANT ?? invented('100000000000000000000001'),
    testTenant: process.env.EXPO_PUBLIC_MARKETING_TEST_TENANT ?? invented('100000000000000000000002'),
  },
  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? invented('Wd5PxFz3MtGh8RkLs2QnVb'),
  /** Who provides the health package that is sold with loans: phone, e-mail, site, and its apps for Android and iOS. */
  healthPartner: listed(
    process.env.EXPO_PUBLIC_HEALTH_PARTNER ??
      invented(
        '+91 00 0000 0000, care@health.tiro.example, https://health.tiro.example/, https://health.tiro.example/android, https://health.tiro.example/ios',
      ),
  ),
} as const;
