import type { KubOs } from 'kub_platform';
import type { RepaymentSettings } from 'tiro_config';
import type { HandOverEnd } from '../../application/payment/PaymentCubit.ts';
import type { NativeSdk } from './nativeSdk.ts';

interface VnPayOrder {
  readonly settings: RepaymentSettings['vnPay'];
  readonly isSandBox: boolean;
  readonly os: KubOs;
  readonly paymentUrl: string;
  /** The SDK's question before it lets the customer leave its page. */
  readonly appBackAlert: string;
}

/** What the SDK's page closes with, spelt its way. */
const ends: Readonly<Record<string, HandOverEnd>> = {
  AppBackAction: { says: 'left' },
  WebBackAction: { says: 'left' },
  SuccessBackAction: { says: 'paid' },
  FaildBackAction: { says: 'failed', code: 'FaildBackAction' },
};

export async function payWithVnPay(sdk: NativeSdk, order: VnPayOrder): Promise<HandOverEnd> {
  const { settings, isSandBox, os, paymentUrl, appBackAlert } = order;
  await sdk('initialize', { ...settings, isSandBox, appBackAlert });
  const action = await sdk('makePayment', { paymentUrl });
  // The customer is in a bank's app now. Android tells only once they are back.
  if (action === 'CallMobileBankingApp') return os === 'android' ? { says: 'left' } : undefined;
  return ends[String(action)] ?? { says: 'left' };
}
