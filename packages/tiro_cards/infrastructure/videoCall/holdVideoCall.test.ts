/*
 * Runs `holdVideoCall` with a faked start of the call. The tests check what the SDK is told, which
 * service staff and customers get, and how the closing number, or a rejection, becomes an end.
 */
import { Messages } from 'sarvo_l10n';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { toCard } from '../toCard.ts';
import { holdVideoCall } from './holdVideoCall.ts';
import type { StartVideoCall } from './VideoCall.ts';

/**
 * The name is part of both addresses, so the expected config shows which service was picked.
 */
const service = (name: string) => ({
  baseUrl: `https://${name}`,
  authPath: '/auth',
  callServerUrl: `wss://${name}`,
});

/**
 * The vault answers with the name of the slot itself, which shows in the config which one was
 * read. Only the production secret is null, to cover the fallback for a slot that holds nothing.
 */
function hold(start: StartVideoCall, isInsider = false) {
  const services = {
    start,
    settings: {
      trueId: { prod: service('calls'), insider: service('test.calls') },
      videoCallPage: '',
      cmsgBaseUrl: { prod: '', insider: '' },
    },
    vault: { get: (slot: string) => (slot === 'trueidSecretKeyProd' ? null : slot) },
    users: { isInsider: async () => isInsider },
    logger: recordingLogger(),
  };
  return holdVideoCall(services, { contractNumber: '9', card: toCard({ cardEmbossName: 'DO MINH' }) });
}

test('the agent knows who calls, and staff call a service of their own', async () => {
  await Messages.setLocale('vi_VN');
  const start = vi.fn<StartVideoCall>(async () => 601);
  await hold(start);
  await hold(start, true);
  // "vi" is what remains of "vi_VN", of which the first two letters are passed on.
  const call = { language: 'vi', userId: '9', metaData: '{"customer_name":"DO MINH","note":"9"}' };
  const config = { authDomain: 'https://calls', authDomainPath: '/auth', callServerBaseURL: 'wss://calls' };
  // Only the first argument of each call is compared; the second, the browser page, is left out.
  expect(start.mock.calls.map(([it]) => it)).toEqual([
    { ...call, config: { ...config, appId: 'trueidAppIdProd', appSecret: '' } },
    {
      ...call,
      config: {
        ...config,
        authDomain: 'https://test.calls',
        callServerBaseURL: 'wss://test.calls',
        appId: 'trueidAppIdDebug',
        appSecret: 'trueidSecretKeyDebug',
      },
    },
  ]);
});

// 603 and NaN have no entry in `ends`, so they end as "failed".
test.each([
  [600, 'nobodyThere'],
  [601, 'held'],
  [602, 'held'],
  [603, 'failed'],
  [Number.NaN, 'failed'],
])('a call that ends with %s is %s', async (code, end) => expect(await hold(async () => code)).toBe(end));

test('without its SDK, a call fails', async () =>
  expect(await hold(() => Promise.reject(new Error('no SDK')))).toBe('failed'));
