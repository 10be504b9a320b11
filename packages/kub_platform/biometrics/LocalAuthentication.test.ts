import { expect, test, vi } from 'vitest';
import { LocalAuthentication } from './LocalAuthentication.ts';

const { device } = vi.hoisted(() => ({
  device: {
    authenticateAsync: vi.fn(async () => ({ success: true })),
    getEnrolledLevelAsync: vi.fn(async () => 3),
    supportedAuthenticationTypesAsync: async () => [2],
  },
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => device }));

test('the dialog for a finger has the button without which Android ends the app', async () => {
  expect(
    await LocalAuthentication.authenticate({ customer: '7', reason: 'Mở khóa', refusal: 'Để sau' }),
  ).toBe(true);
  expect(device.authenticateAsync).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ cancelLabel: 'Để sau', disableDeviceFallback: true }),
  );
});

test('a face that opens to a photo too does not count', async () => {
  expect(await LocalAuthentication.getEnrolledBiometrics('7')).toEqual(['face']);
  device.getEnrolledLevelAsync.mockResolvedValueOnce(2);
  expect(await LocalAuthentication.getEnrolledBiometrics('7')).toEqual([]);
});
