/*
 * Checks that on Android version 31, below the 33 that brings a notification permission, the
 * status comes from the notifications module: not granted but askable gives 'denied'.
 */
import { expect, test, vi } from 'vitest';
import { systemPermissions } from './systemPermissions.ts';

vi.mock('react-native', () => ({
  Platform: { OS: 'android', Version: 31 },
  PermissionsAndroid: { PERMISSIONS: {} },
}));
vi.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));

test('who has switched notifications off is known on an Android that asks for no permission', async () => {
  expect(await systemPermissions.getStatus('notification')).toBe('denied');
});
