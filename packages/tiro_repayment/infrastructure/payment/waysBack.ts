/*
 * Gives, on a phone, the addresses and marks that the providers get to send the customer back by.
 * Only the MoMo and ShopeePay addresses carry the mark of the payment; the others are the same for
 * each payment.
 */
import { KubPlatform } from 'kub_platform';
import type { WaysBack } from './ReturnAddresses.ts';

/** Only the lender's own staff pay in GrabMoca's test environment. */
export const waysBack: WaysBack = (settings, isInsider, mark) => {
  const grabmoca = settings.grabmoca[isInsider ? 'staging' : 'prod'];
  // Any platform but Android gets the iOS values, both for MoMo's client and for GrabMoca's
  // redirect.
  const isAndroid = KubPlatform.os === 'android';
  return {
    onepay: settings.onePay.returnUrl,
    viettel: settings.viettelMoney.returnHost,
    momo: `tiro://repayment/result/momo/${mark}`,
    momoClient: isAndroid ? 'android_app' : 'ios_app',
    shopee: `${settings.shopeePay.returnUrl}/${mark}`,
    zalo: settings.zaloPay.redirectUrl,
    vnpay: settings.vnPay.scheme,
    grabmoca: isAndroid ? grabmoca.androidRedirect : grabmoca.iosRedirect,
  };
};
