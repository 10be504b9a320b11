import { NativeModules } from 'react-native';

/** Calls the native half of a provider's SDK. */
export type NativeSdk = (method: string, input?: object) => Promise<unknown>;

type NativeModule = Readonly<Record<string, (input?: object) => Promise<unknown>>>;

/** A build without the SDK fails the call. */
export const nativeSdk =
  (name: 'zalopay' | 'vnpay' | 'grabmoca'): NativeSdk =>
  async (method, input) => {
    const call = (NativeModules[name] as NativeModule | undefined)?.[method];
    if (!call) throw new Error(`This build has no ${name}.${method}`);
    return call(input);
  };
