import { hasSdk, type RepaymentSettings } from 'tiro_config';
import type { RepaymentMethodType } from './RepaymentMethodType.ts';
import type { RepaymentPaymentMethod } from './RepaymentPaymentMethod.ts';

type Needs<K extends string> = Partial<Record<K, (settings: RepaymentSettings) => unknown>>;

/** What a way to pay needs the lender to have told. The others need nothing. */
const needs: Needs<RepaymentPaymentMethod | RepaymentMethodType> = {
  zalo: (it) => it.zaloPay.appId && hasSdk(it.browserPages),
  grabmoca: (it) => it.grabmoca.prod.clientId && hasSdk(it.browserPages),
  vnpay: (it) => it.vnPay.tmnCode,
  onepay: (it) => it.onePay.returnUrl,
  viettel: (it) => it.viettelMoney.returnHost,
  internetBanking: (it) => it.vnPay.tmnCode,
  atmCard: (it) => it.onePay.returnUrl,
  cash: (it) => it.paymentPointsUrl,
};

/** Whether customers can pay this way, whatever the lender's flags say. */
export const isPossible = (
  settings: RepaymentSettings,
  way: RepaymentPaymentMethod | RepaymentMethodType,
): boolean => Boolean((needs[way] ?? (() => true))(settings));
