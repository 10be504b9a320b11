import type { KubOs } from 'kub_platform';
import type { RepaymentSettings } from 'tiro_config';
import type { HandOverEnd } from '../../application/payment/PaymentCubit.ts';
import type { NativeSdk } from './nativeSdk.ts';

interface ZaloPayOrder {
  readonly settings: RepaymentSettings['zaloPay'];
  readonly isSandBox: boolean;
  readonly os: KubOs;
  readonly token: string;
}

/** The outcome comes back by a link. Who lacks the app is led to the store. */
export async function payWithZaloPay(sdk: NativeSdk, order: ZaloPayOrder): Promise<HandOverEnd> {
  const { settings, isSandBox, os, token } = order;
  await sdk('initialize', { ...settings, isSandBox });
  const reply = await sdk('makePayment', { token });
  if (reply !== (os === 'ios' ? '-1' : 'PAYMENT_APP_NOT_FOUND')) return undefined;
  // Some phones have no store.
  return sdk('navigateToZaloPayStore').then(
    () => 'inStore',
    () => 'notOpened',
  );
}
