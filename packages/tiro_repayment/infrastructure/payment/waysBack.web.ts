import type { WaysBack } from './ReturnAddresses.ts';

/** Browsers know no links into an app: the customer comes back to the app's own address. */
export const waysBack: WaysBack = (_settings, _isInsider, mark) => {
  const page = (name: string) => new URL(`/repayment/result/${name}/${mark}`, window.location.origin).href;
  return {
    onepay: page('onepay'),
    viettel: page('viettel'),
    momo: page('momo'),
    momoClient: '',
    shopee: page('shopeepay'),
    zalo: page('zalopay'),
    vnpay: page('vnpay'),
    grabmoca: page('gc-web'),
  };
};
