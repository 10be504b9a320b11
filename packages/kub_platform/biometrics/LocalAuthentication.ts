import { requireOptionalNativeModule } from 'expo';
import type { Biometric, BiometricQuestion, ILocalAuthentication } from './ILocalAuthentication.ts';

/** The part of `expo-local-authentication` that is used here. */
const device = requireOptionalNativeModule<{
  getEnrolledLevelAsync(): Promise<number>;
  supportedAuthenticationTypesAsync(): Promise<readonly number[]>;
  authenticateAsync(options: {
    readonly promptMessage: string;
    /** Android's dialog can't be shown without one, and the app would end. */
    readonly cancelLabel: string;
    /** The device's own code would let in whoever knows it. */
    readonly disableDeviceFallback: boolean;
    readonly biometricsSecurityLevel: 'strong';
  }): Promise<{ readonly success: boolean }>;
}>('ExpoLocalAuthentication');

/** A face that a phone knows by its camera alone opens to a photo, and is weaker. */
const strong = 3;

const kinds: Partial<Record<number, Biometric>> = { 1: 'fingerprint', 2: 'face', 3: 'iris' };

async function authenticate({ reason, refusal }: BiometricQuestion): Promise<boolean> {
  if (device === null) return false;
  try {
    const { success } = await device.authenticateAsync({
      promptMessage: reason,
      cancelLabel: refusal,
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    return success;
  } catch {
    return false;
  }
}

async function getBiometrics(): Promise<readonly Biometric[]> {
  if (device === null || (await device.getEnrolledLevelAsync()) !== strong) return [];
  return (await device.supportedAuthenticationTypesAsync()).flatMap((type) => kinds[type] ?? []);
}

export const LocalAuthentication: ILocalAuthentication = {
  getAvailableBiometrics: getBiometrics,
  getEnrolledBiometrics: getBiometrics,
  enrol: authenticate,
  authenticate,
  forget() {},
};
