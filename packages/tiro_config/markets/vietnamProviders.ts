import { hosts } from '../settings/hosts.ts';
import type { CardsSettings, GrabmocaSettings, RepaymentSettings } from '../settings/ProviderSettings.ts';

function grabmoca(host: string, clientId: string, tag: string): GrabmocaSettings {
  return {
    clientId,
    iosRedirect: `gc-${clientId}-${tag}-ios://open`,
    androidRedirect: `gc-${clientId}-${tag}-adr://open`,
    discoveryUrl: `https://${host}/grabid/v1/oauth2/.well-known/openid-configuration`,
  };
}

/** Identifiers and hosts under ".example" stand for those of a real deployment. */
export const vietnamRepayment: RepaymentSettings = {
  payooMerchantId: '1000',
  payooIsDev: false,
  onePay: { returnUrl: 'https://onepay-return.tiro.example/' },
  vnPay: { scheme: 'qzvnvnpay', tmnCode: 'TIROTEST' },
  shopeePay: { returnUrl: 'tiro://repayment/result/shopeepay' },
  zaloPay: { redirectUrl: 'tiro://repayment/result/zalopay', appId: 1000 },
  grabmoca: {
    staging: grabmoca('partner-gw.staging.grabmoca.example', '0'.repeat(32), 'tirostage'),
    prod: grabmoca('partner-gw.grabmoca.example', '1'.repeat(32), 'tiroprodu'),
  },
  viettelMoney: { returnHost: 'viettelmoney-return.tiro.example' },
  browserPages: `${hosts.apiBaseUrl}pay/`,
  baoKim: { baseUrl: hosts.bankingAppsUrl },
  collectionAccount: {
    holder: 'Tarvel Vietnam Finance Company Limited',
    bank: 'Bank for Industry and Trade of Vietnam (Vietinbank)',
    number: '100000000000',
  },
  paymentPointsUrl: hosts.paymentPointsUrl,
};

export const vietnamCards: CardsSettings = {
  trueId: {
    prod: {
      baseUrl: 'https://trueid.example',
      authPath: '/auth',
      callServerUrl: 'wss://call.trueid.example/ws2',
    },
    insider: {
      baseUrl: 'https://staging.trueid.example',
      authPath: '/v1/oauth',
      callServerUrl: 'wss://call.staging.trueid.example/ws2',
    },
  },
  videoCallPage: `${hosts.apiBaseUrl}video-call`,
  cmsgBaseUrl: { prod: hosts.cardGatewayUrl, insider: hosts.testCardGatewayUrl },
};

/** Categories of the blog that have a place of their own in the app. */
export const vietnamBlogCategories = {
  promotions: '45c0d36e-ea27-4a72-a362-dfa864e8a5a1',
  financialLiteracy: '1e9c7109-112c-4e70-aca3-26c38ed4c731',
  warningZone: 'f7b7e49b-50e7-4963-ac22-d55b16fedfcb',
} as const;
