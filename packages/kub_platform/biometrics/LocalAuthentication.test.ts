/*
 * Runs the native variant against a fake device module and a keychain held in a map, so that one
 * call can read what an earlier one stored. The first test looks at the options of the prompt, the
 * others at how the security level and the stored customer decide which biometrics are offered.
 * The map is emptied before each test, since a customer left over from the last one would change
 * the answer.
 */
import { getItemAsync } from 'expo-secure-store';
import { beforeEach, expect, test, vi } from 'vitest';
import { LocalAuthentication } from './LocalAuthentication.ts';

/**
 * Hoisted, because the `vi.mock` factories run before ordinary constants of the file have their
 * values.
 */
const { device, keychain } = vi.hoisted(() => ({
  keychain: new Map<string, string>(),
  device: {
    authenticateAsync: vi.fn(async () => ({ success: true })),
    getEnrolledLevelAsync: vi.fn(async () => 3),
    // Type 2 is mapped to "face", hence the answers expected below.
    supportedAuthenticationTypesAsync: async () => [2],
  },
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => device }));
vi.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  getItemAsync: vi.fn(async (key: string) => keychain.get(key) ?? null),
  setItemAsync: async (key: string, value: string) => void keychain.set(key, value),
}));

const ask = (customer: string) => ({ customer, reason: 'Mở khóa', refusal: 'Để sau' });
beforeEach(() => keychain.clear());

test('the dialog for a finger has the button without which Android ends the app', async () => {
  expect(await LocalAuthentication.authenticate(ask('7'))).toBe(true);
  expect(device.authenticateAsync).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ cancelLabel: 'Để sau', disableDeviceFallback: true }),
  );
});

test('a face that opens to a photo too does not count', async () => {
  await LocalAuthentication.enrol(ask('7'));
  expect(await LocalAuthentication.getEnrolledBiometrics('7')).toEqual(['face']);
  // The stored customer still matches, but level 2 is not the required 3, so the list is empty for
  // this one call.
  device.getEnrolledLevelAsync.mockResolvedValueOnce(2);
  expect(await LocalAuthentication.getEnrolledBiometrics('7')).toEqual([]);
});

test('the finger of whoever owns the phone opens no account but theirs, also after somebody else used it', async () => {
  await LocalAuthentication.enrol(ask('lan'));
  LocalAuthentication.forget();
  // `forget` left "lan" in the keychain, so `keepEarlier` finds an owner there and does not write
  // "minh".
  LocalAuthentication.keepEarlier(Promise.resolve('minh'));
  expect(await LocalAuthentication.getEnrolledBiometrics('minh')).toEqual([]);
  expect(await LocalAuthentication.getEnrolledBiometrics('lan')).toEqual(['face']);
});

// The keychain starts empty here, so `keepEarlier` does write: "lan" in the first case, "nobody"
// in the second, which matches no customer asked for.
test.each([
  ['who turned it on with an earlier release keeps the finger', 'lan', ['face']],
  ['who signs in after the update does not get it', undefined, []],
])('%s', async (_, signedIn, expected) => {
  // Nothing is awaited here, since `getEnrolledBiometrics` itself waits for the pending write
  // before it reads.
  LocalAuthentication.keepEarlier(Promise.resolve(signedIn));
  expect(await LocalAuthentication.getEnrolledBiometrics('lan')).toEqual(expected);
});

test('where the phone does not say whose finger it is, the lock screen still asks for the password', async () => {
  await LocalAuthentication.enrol(ask('lan'));
  vi.mocked(getItemAsync).mockRejectedValueOnce(new Error('The keychain is closed'));
  expect(await LocalAuthentication.getEnrolledBiometrics('lan')).toEqual([]);
});
