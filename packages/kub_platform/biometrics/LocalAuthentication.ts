import { requireOptionalNativeModule } from 'expo';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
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

/**
 * Whose fingers the phone knows, or "nobody". That a customer wants to unlock by finger comes with their account to
 * each phone, also to one of somebody else. It outlives a sign-out: the phone's owner need not turn it on again.
 */
const owner = {
  name: 'biometricOwner',
  read: () => getItemAsync(owner.name),
  write: (customer: string) =>
    setItemAsync(owner.name, customer, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
};
let isEarlierKept: Promise<void> | undefined;

export const LocalAuthentication: ILocalAuthentication = {
  getAvailableBiometrics: getBiometrics,
  async getEnrolledBiometrics(customer) {
    try {
      await isEarlierKept;
      return (await owner.read()) === customer ? await getBiometrics() : [];
    } catch {
      // The password still opens the app.
      return [];
    }
  },
  async enrol(question) {
    if (!(await authenticate(question))) return false;
    return owner.write(question.customer).then(
      () => true,
      () => false,
    );
  },
  authenticate,
  forget() {},
  keepEarlier(customer) {
    const keep = async () => {
      if ((await owner.read()) === null) await owner.write((await customer) ?? 'nobody');
    };
    isEarlierKept = keep().catch(() => {}); // The next start tries again.
  },
};
