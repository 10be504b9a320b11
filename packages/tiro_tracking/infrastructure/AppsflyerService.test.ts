/*
 * Runs the service against an SDK object whose listeners the test calls itself. It checks the
 * arguments of the start, which deep links reach the handler, and that a rejected SDK call ends in
 * the log.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { AppsflyerService } from './AppsflyerService.ts';
import type { DeepLinkResult, IAttributionSdk } from './sdks/IAttributionSdk.ts';

const logger = recordingLogger();

test('the links of campaigns open the app, and a failing SDK is only logged', async () => {
  const listeners: ((result: DeepLinkResult) => void)[] = [];
  const sdk: IAttributionSdk = {
    start: vi.fn(async () => {}),
    addListener: (_, listener) => void listeners.push(listener),
    setCustomerUserId: async () => Promise.reject(new Error('not started')),
    updateServerUninstallToken: async () => {},
    logEvent: async () => {},
  };
  const service = new AppsflyerService({ sdk, logger, devKey: 'key', appId: 'app.tiro' });
  expect(sdk.start).toHaveBeenCalledWith({ devKey: 'key', appId: 'app.tiro', showDebug: false });

  const opened: string[] = [];
  service.setDeeplinkHandler((link) => void opened.push(link));
  // Only the first gets through: the second has no value, the third no click event, and the fourth
  // has a value but the wrong status.
  const results: DeepLinkResult[] = [
    { status: 'found', clickEvent: { deep_link_value: 'loans' } },
    { status: 'found', clickEvent: {} },
    { status: 'notFound' },
    { status: 'error', clickEvent: { deep_link_value: 'cards' } },
  ];
  for (const result of results) for (const listener of listeners) listener(result);
  expect(opened).toEqual(['loans']);

  // This await would throw if the service passed the rejection on.
  await service.setCustomerUserId('u-1');
  expect(logger.lines.at(-1)).toContain('Appsflyer: failed to set customer id Error: not started');
});
