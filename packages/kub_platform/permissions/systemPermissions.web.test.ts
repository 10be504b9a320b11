// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest';
import { systemPermissions } from './systemPermissions.web.ts';

// Globals, timers and localStorage are shared by these tests, so what one leaves there must not
// reach the next.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  localStorage.clear();
});

test('the app goes on without a location that nobody decides about, and has it once it is allowed', async () => {
  vi.useFakeTimers();
  // Will hold the browser's success callback, so that the test can allow the location after the
  // request has stopped waiting.
  let allow = () => {};
  const getCurrentPosition = (onPosition: () => void) => {
    allow = onPosition;
  };
  const query = async () => ({ state: 'prompt' });
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition }, permissions: { query } });
  const answer = systemPermissions.request('location');
  // Nobody has answered after 10 seconds, so the request settles as 'denied' while the browser's
  // question stays open.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await answer).toBe('denied');
  allow();
  await vi.advanceTimersByTimeAsync(0);
  // The late answer counts although the permission query still says 'prompt'.
  expect(await systemPermissions.getStatus('location')).toBe('granted');
});

/**
 * These are the codes of the browser's geolocation errors. A timeout means that no position came
 * in time, not that the customer refused, so it counts as allowed.
 */
const denied = 1;
const timeout = 3;

test.each([
  ['allows', timeout, 'granted'],
  ['refuses', denied, 'denied'],
] as const)('a browser that tells no permissions %s the location, and later too', async (_, code, answer) => {
  const getCurrentPosition = vi.fn((_onPosition: unknown, onError: (error: object) => void) =>
    onError({ code, PERMISSION_DENIED: denied }),
  );
  // With no permissions object to query, the status is 'denied' until a request is answered, and
  // then repeats that answer.
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition } });
  expect(await systemPermissions.getStatus('location')).toBe('denied');
  expect(await systemPermissions.request('location')).toBe(answer);
  expect(await systemPermissions.getStatus('locationWhenInUse')).toBe(answer);
});

test('nobody is asked to allow a camera that the device does not have', async () => {
  const getUserMedia = async () => {
    throw Object.assign(new Error('Requested device not found'), { name: 'NotFoundError' });
  };
  const query = async () => ({ state: 'prompt' });
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia }, permissions: { query } });
  // A device that is not there is no refusal, so the result is 'granted' even though the query
  // says 'prompt'.
  expect(await systemPermissions.request('camera')).toBe('granted');
});
