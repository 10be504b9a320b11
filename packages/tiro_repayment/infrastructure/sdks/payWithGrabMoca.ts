import type { KubOs } from 'kub_platform';
import type { GrabmocaSettings } from 'tiro_config';
import type { HandOverEnd } from '../../application/payment/PaymentCubit.ts';
import type { NativeSdk } from './nativeSdk.ts';

interface GrabMocaOrder {
  readonly settings: GrabmocaSettings;
  readonly os: KubOs;
  readonly request: string;
  /** Tells the back-end how the customer's agreement can be proved. Gives whether it knows. */
  readonly storeVerifier: (codeVerifier: string) => Promise<boolean>;
}

/** The customer agrees in GrabMoca; a link brings the code with which the back-end takes the money. */
export async function payWithGrabMoca(sdk: NativeSdk, order: GrabMocaOrder): Promise<HandOverEnd> {
  const { settings, os, request, storeVerifier } = order;
  const isAndroid = os === 'android';
  const isReady = await sdk('initialize', {
    currency: 'VND',
    grantType: 'authorization_code',
    scope: 'payment.vn.one_time_charge openid',
    acrValues: 'consent_ctx:countryCode=VN,currency=VND',
    serviceDiscoveryUrl: settings.discoveryUrl,
    clientId: settings.clientId,
    redirectAddr: isAndroid ? settings.androidRedirect : settings.iosRedirect,
  });
  if (isReady !== true) return 'notOpened';
  const proves = async () => {
    const verifier = await sdk('getCodeVerifier', { request: isAndroid ? request : null });
    return typeof verifier === 'string' && verifier !== '' && (await storeVerifier(verifier));
  };
  if (isAndroid) {
    const isOpened = (await proves()) && (await sdk('makePayment', { request: null })) !== false;
    return isOpened ? undefined : 'notOpened';
  }
  await sdk('makePayment', { request });
  // It is open by now, and once its link has come, the app proves the agreement itself.
  await proves().catch(() => false);
  return undefined;
}
