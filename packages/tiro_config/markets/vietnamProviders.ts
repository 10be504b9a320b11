/*
 * Gathers what payment and card providers need in Vietnam, from the lender's values and the
 * service addresses. All of it is computed once, on import, and later changes to the environment
 * have no effect. Small helpers build the addresses that differ only by host, client or path.
 */
import { hosts } from '../settings/hosts.ts';
import { lender } from '../settings/lender.ts';
import type { CardsSettings, GrabmocaSettings, RepaymentSettings } from '../settings/ProviderSettings.ts';

function grabmoca(host: string, clientId: string, tag: string): GrabmocaSettings {
  return {
    clientId,
    iosRedirect: `gc-${clientId}-${tag}-ios://open`,
    androidRedirect: `gc-${clientId}-${tag}-adr://open`,
    discoveryUrl: `https://${host}/grabid/v1/oauth2/.well-known/openid-configuration`,
  };
}

// A holder's name may have commas of its own, as in "Co., Ltd".
const holder = lender.collectionAccount.slice(0, -2).join(', ');
/**
 * Bank and number are counted from the end, so they may not have commas themselves. 'Tarvel
 * Finance Co., Ltd, Bank A, 0123' splits into four parts, and the first two are joined again as
 * the holder. With fewer than three parts the holder is empty, and collectionAccount below becomes
 * undefined.
 */
const [bank = '', number = ''] = lender.collectionAccount.slice(-2);

export const vietnamRepayment: RepaymentSettings = {
  payooMerchantId: lender.payooMerchantId,
  payooIsDev: false,
  onePay: { returnUrl: lender.onePayReturnUrl },
  vnPay: { scheme: 'qzvnvnpay', tmnCode: lender.vnPayTerminal },
  shopeePay: { returnUrl: 'tiro://repayment/result/shopeepay' },
  zaloPay: { redirectUrl: 'tiro://repayment/result/zalopay', appId: Number(lender.zaloPayAppId) },
  grabmoca: {
    staging: grabmoca(lender.grabmoca.testHost, lender.grabmoca.testClientId, 'tirostage'),
    prod: grabmoca(lender.grabmoca.host, lender.grabmoca.clientId, 'tiroprodu'),
  },
  viettelMoney: { returnHost: lender.viettelReturnHost },
  browserPages: hosts.providerPagesUrl,
  baoKim: { baseUrl: hosts.bankingAppsUrl },
  collectionAccount: holder ? { holder, bank, number } : undefined,
  paymentPointsUrl: hosts.paymentPointsUrl,
};

const trueId = (host: string, path: string) => ({
  baseUrl: host && `https://${host}`,
  authPath: path,
  callServerUrl: `wss://call.${host}/ws2`,
});

/**
 * The two trueId servers differ in their path as well as their host.
 */
export const vietnamCards: CardsSettings = {
  trueId: { prod: trueId(lender.trueId, '/auth'), insider: trueId(lender.testTrueId, '/v1/oauth') },
  videoCallPage: hosts.videoCallUrl,
  cmsgBaseUrl: { prod: hosts.cardGatewayUrl, insider: hosts.testCardGatewayUrl },
};

/** Categories of the blog that have a place of their own in the app. */
export const vietnamBlogCategories = {
  promotions: '45c0d36e-ea27-4a72-a362-dfa864e8a5a1',
  financialLiteracy: '1e9c7109-112c-4e70-aca3-26c38ed4c731',
  warningZone: 'f7b7e49b-50e7-4963-ac22-d55b16fedfcb',
} as const;
