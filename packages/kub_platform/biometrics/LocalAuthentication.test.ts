import { expect, test, vi } from 'vitest';
import { LocalAuthentication } from './LocalAuthentication.ts';

const { device } = vi.hoisted(() => ({
  device: { authenticateAsync: vi.fn(async () => ({ success: true })) },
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
