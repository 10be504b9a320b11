import { afterAll, afterEach, beforeAll, vi } from 'vitest';

// Test files share a process, which is many times faster, but no state of the app's modules.
vi.resetModules();
afterAll(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

// As before each screen.
beforeAll(async () => (await import('sarvo_l10n')).Messages.ready());

if (typeof document !== 'undefined') {
  const { cleanup, configure } = await import('@testing-library/react');
  configure({ asyncUtilTimeout: 30_000 });
  afterEach(cleanup);
  // Its listeners belong to modules of the file before.
  Reflect.deleteProperty(window, '__reactResponderSystemActive');
}
