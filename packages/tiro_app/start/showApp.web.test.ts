// @vitest-environment happy-dom
import { waitForLinks } from 'kub_platform/waitingTab';
import { afterEach, expect, test, vi } from 'vitest';
import { showApp } from './showApp.web.ts';

// Vitest moves these mocks above the imports, so `showApp` registers no real component.
vi.mock('expo', () => ({ registerRootComponent: vi.fn() }));
vi.mock('kub_storage/wake', () => ({ wakeStorage: vi.fn() }));

/**
 * Its path has the `/…/result/` form that makes `showApp` look for a waiting tab.
 */
const link = 'https://app.example/mandates/result/1?result=success';
afterEach(() => vi.restoreAllMocks());

test.each([
  ['closes, starts no app on its way out', true, 0],
  ['can’t be closed, goes on with the app', false, 1],
])('a tab whose link another one took and which %s', async (_, closes, starts) => {
  // Plays the other tab, which accepts this link.
  const stop = waitForLinks((it) => it === link);
  vi.stubGlobal('location', new URL(link));
  const close = vi.spyOn(window, 'close').mockReturnValue();
  vi.spyOn(window, 'closed', 'get').mockReturnValue(closes);
  const startApp = vi.fn(async () => () => null);
  // Not awaited, because it never settles where the tab closes.
  void showApp(startApp);
  await vi.waitFor(() => expect(close).toHaveBeenCalled());
  // Gives an unwanted start time to happen; otherwise 0 would prove nothing.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(startApp).toHaveBeenCalledTimes(starts);
  stop();
});
