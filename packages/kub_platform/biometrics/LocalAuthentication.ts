import { requireOptionalNativeModule } from 'expo';
import type { Biometric, ILocalAuthentication } from './ILocalAuthentication.ts';

/** The part of `expo-local-authentication` that is used here. */
const device = requireOptionalNativeModule<{
  isEnrolledAsync(): Promise<boolean>;
  supportedAuthenticationTypesAsync(): Promise<readonly number[]>;
  authenticateAsync(options: {
    readonly promptMessage: string;
    readonly disableDeviceFallback: boolean;
  }): Promise<{ readonly success: boolean }>;
}>('ExpoLocalAuthentication');

const kinds: Partial<Record<number, Biometric>> = { 1: 'fingerprint', 2: 'face', 3: 'iris' };

async function authenticate(reason: string): Promise<boolean> {
  if (device === null) return false;
  try {
    // The device's own code would let in whoever knows it.
    return (await device.authenticateAsync({ promptMessage: reason, disableDeviceFallback: true })).success;
  } catch {
    return false;
  }
}

async function getBiometrics(): Promise<readonly Biometric[]> {
  if (device === null || !(await device.isEnrolledAsync())) return [];
  return (await device.supportedAuthenticationTypesAsync()).flatMap((type) => kinds[type] ?? []);
}

export const LocalAuthentication: ILocalAuthentication = {
  getAvailableBiometrics: getBiometrics,
  getEnrolledBiometrics: getBiometrics,
  enrol: authenticate,
  authenticate,
};
