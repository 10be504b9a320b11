// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest';
import { systemPermissions } from './systemPermissions.web.ts';

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

const denied = 1;
const timeout = 3;

test.each([
  ['allows', timeout, 'granted'],
  ['refuses', denied, 'denied'],
] as const)('a browser that tells no permissions %s the location, and later too', async (_, code, answer) => {
  const getCurrentPosition = vi.fn((_onPosition: unknown, onError: (error: object) => void) =>
    onError({ code, PERMISSION_DENIED: denied }),
  );
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition } });
  expect(await systemPermissions.getStatus('location')).toBe('denied');
  expect(await systemPermissions.request('location')).toBe(answer);
  expect(await systemPermissions.getStatus('locationWhenInUse')).toBe(answer);
});
