import { NativeModules } from 'react-native';

/** Calls the native half of a provider's SDK. */
export type NativeSdk = (method: string, input?: object) => Promise<unknown>;

type NativeModule = Readonly<Record<string, (input?: object) => Promise<unknown>>>;

const missingSdk = 'MissingSdk';

/** A build without the SDK fails the call. */
export const nativeSdk =
  (name: 'zalopay' | 'vnpay' | 'grabmoca'): NativeSdk =>
  async (method, input) => {
    const call = (NativeModules[name] as NativeModule | undefined)?.[method];
    if (!call) throw Object.assign(new Error(`This build has no ${name}.${method}`), { code: missingSdk });
    return call(input);
  };

/** Whether an SDK's call failed so that no page of the provider's was opened: nothing can have been paid. */
export const isNotOpened = (error: unknown): boolean =>
  error instanceof Error &&
  'code' in error &&
  [missingSdk, 'NoWebViewInstalled'].includes(String(error.code));
