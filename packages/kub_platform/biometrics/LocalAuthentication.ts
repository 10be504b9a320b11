import { requireOptionalNativeModule } from 'expo';
import type { Biometric, BiometricQuestion, ILocalAuthentication } from './ILocalAuthentication.ts';

/** The part of `expo-local-authentication` that is used here. */
const device = requireOptionalNativeModule<{
  isEnrolledAsync(): Promise<boolean>;
  supportedAuthenticationTypesAsync(): Promise<readonly number[]>;
  authenticateAsync(options: {
    readonly promptMessage: string;
    /** Android's dialog can't be shown without one, and the app would end. */
    readonly cancelLabel: string;
    readonly disableDeviceFallback: boolean;
  }): Promise<{ readonly success: boolean }>;
}>('ExpoLocalAuthentication');

const kinds: Partial<Record<number, Biometric>> = { 1: 'fingerprint', 2: 'face', 3: 'iris' };

async function authenticate({ reason, refusal }: BiometricQuestion): Promise<boolean> {
  if (device === null) return false;
  try {
    // The device's own code would let in whoever knows it.
    const options = { promptMessage: reason, cancelLabel: refusal, disableDeviceFallback: true };
    return (await device.authenticateAsync(options)).success;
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
  forget() {},
};
