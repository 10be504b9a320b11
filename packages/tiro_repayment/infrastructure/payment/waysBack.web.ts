import type { WaysBack } from './ReturnAddresses.ts';

const page = (name: string) => new URL(`/repayment/result/${name}`, window.location.origin).href;

/** Browsers know no links into an app: the customer comes back to the app's own address. */
export const waysBack: WaysBack = () => ({
  onepay: page('onepay'),
  viettel: page('viettel'),
  momo: page('momo'),
  momoClient: '',
  shopee: page('shopeepay'),
  zalo: page('zalopay'),
  vnpay: page('vnpay'),
  grabmoca: page('gc-web'),
});
