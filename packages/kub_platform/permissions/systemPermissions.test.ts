/*
 * Checks how the answers of the camera and notification modules become statuses on iOS. Reading
 * and requesting call different module functions, so the camera can be denied at first and granted
 * once asked.
 */
import { expect, test, vi } from 'vitest';
import { systemPermissions } from './systemPermissions.ts';

vi.mock('react-native', () => ({ Platform: { OS: 'ios' }, PermissionsAndroid: { PERMISSIONS: {} } }));
vi.mock('expo-camera', () => ({
  Camera: {
    getCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
    requestCameraPermissionsAsync: async () => ({ granted: true, canAskAgain: true }),
  },
}));
vi.mock('expo-notifications', () => ({
  requestPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
}));

test('customers with an iPhone are asked, and their answer counts', async () => {
  expect(await systemPermissions.getStatus('camera')).toBe('denied');
  expect(await systemPermissions.request('camera')).toBe('granted');
  // Neither granted nor open to another question gives 'permanentlyDenied'.
  expect(await systemPermissions.request('notification')).toBe('permanentlyDenied');
});
