/*
 * Tests the repository together with a real FlagClient and a storage in memory. Just the HTTP
 * client is a stub: it notes each request and answers by path from replies. start builds a new
 * repository over the storage of the current test, so calling it twice plays two runs of the app.
 * The shared state is renewed before each test.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { HttpError, type HttpRequest, type JsonValue } from 'sarvo_http';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { vietnamSeed } from '../seeds/vietnamSeed.ts';
import { FeatureFlagRepository } from './FeatureFlagRepository.ts';
import { FlagClient } from './FlagClient.ts';

const timerKey = 'us_58686_homeRefreshTimer';
let logger: ReturnType<typeof recordingLogger>;
let storage: ReactiveInMemoryStorageProvider;
/**
 * A request is noted before its reply is awaited, so one still under way is in here already.
 */
let requests: HttpRequest[];
/** Answers the next calls of a path. */
let replies: Record<string, JsonValue | Promise<JsonValue>>;
/**
 * Read at each call, so a test can sign somebody in after start.
 */
let userId: string | undefined;

beforeEach(() => {
  logger = recordingLogger();
  storage = new ReactiveInMemoryStorageProvider(logger);
  requests = [];
  replies = {};
  userId = undefined;
});

/** The repository as a new start of the app builds it. */
function start(): FeatureFlagRepository {
  const http = {
    options: { baseUrl: 'https://flags.test/', headers: {}, timeouts: {} },
    send: async (request: HttpRequest) => {
      requests.push(request);
      // A path without a reply counts as being offline. Because of the await, a test can also put
      // in a promise and settle it when it likes.
      const body = await replies[request.path];
      if (body === undefined) throw new HttpError('connection', request);
      return { request, status: 200, headers: {}, body };
    },
  };
  const seed = vietnamSeed('https://api.test/');
  const client = new FlagClient({ http, storage: () => storage, logger: () => logger, seed });
  return new FeatureFlagRepository({ client, logger, currentUserId: async () => userId });
}

/**
 * One flag as the service's reply has it, with the name nested under feature.
 */
const flag = (name: string, enabled: boolean, value: JsonValue = null) => ({
  feature: { name },
  enabled,
  value,
});

test('without a network the seed answers, that of the market first', async () => {
  const flags = start();
  expect(flags.isEnabledCached('us_42005_repayment_momo')).toBe(true);
  expect(flags.isEnabledCached('us_6861_change_password')).toBe(false);
  expect((await flags.getFeatureFlagValue(timerKey))._unsafeUnwrap()).toBe('1');
  expect(String((await flags.fetchFeatureFlags())._unsafeUnwrapErr())).toBe(
    'FeatureFlagFailure.error(type: connectionSettings)',
  );
  expect(String((await flags.getFeatureFlagValue('unknown'))._unsafeUnwrapErr())).toBe(
    'FeatureFlagFailure.error(type: notFound)',
  );
  // The failed fetch was an HttpError, which the repository does not log, and an unknown key is
  // returned as an err without being thrown.
  expect(logger.lines).toEqual([]);
});

test('the log tells of a reply without flags, and the crash reporter of a store that fails', async () => {
  // A string is no list of flags, so reading the reply fails with wrongFlagFormat, which is logged
  // as a warning.
  replies['flags/'] = 'no flags';
  await start().fetchFeatureFlags();
  // The first client has read the store by now. The second start has a client of its own, which
  // reads again and meets this error.
  vi.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  await start().hasFeatureFlag(timerKey);
  expect(logger.lines).toEqual([
    expect.stringMatching(/^w.*Bullet train error: wrongFlagFormat/),
    expect.stringMatching(/^wtf.*Flagsmith train error: genericError/),
  ]);
});

test('what the service answered holds at the next start, until a reset', async () => {
  replies['flags/'] = [flag(timerKey, true, 30), flag('us_6861_change_password', true)];
  const earlier = start();
  let changes = 0;
  earlier.changes.subscribe(() => changes++);
  await earlier.fetchFeatureFlags();
  // The client tells of a change twice here, once when the store is loaded and once when the reply
  // is taken over. The test asks for no exact number.
  expect(changes).toBeGreaterThan(0);

  // Nothing is fetched through this one, so "30" can only come from the store. The reply had the
  // number 30, and the value is read back as a string.
  const flags = start();
  expect((await flags.getFeatureFlagValue(timerKey))._unsafeUnwrap()).toBe('30');
  expect(flags.isEnabledCached('us_6861_change_password')).toBe(true);
  await flags.reset();
  expect(flags.isEnabledCached('us_6861_change_password')).toBe(false);
});

test('a flag that the service no longer has is as it was built in, also on phones that have known it', async () => {
  const flags = start();
  replies['flags/'] = [flag('us_6861_change_password', true), flag('own', true)];
  await flags.fetchFeatureFlags();
  // An empty list is a valid reply. It replaces the earlier one instead of adding to it, so both
  // flags fall back to false.
  replies['flags/'] = [];
  await flags.fetchFeatureFlags();
  expect([flags.isEnabledCached('us_6861_change_password'), flags.isEnabledCached('own')]).toEqual([
    false,
    false,
  ]);
});

test('a slow answer for the last customer does not reach the next', async () => {
  const slow = Promise.withResolvers<JsonValue>();
  const flags = start();
  userId = 'lan';
  replies['identities/'] = slow.promise;
  const fetching = flags.fetchFeatureFlags();
  // Yields until the request has gone out, so that the reset falls between request and reply.
  while (requests.length === 0) await Promise.resolve();
  await flags.reset();
  // The reply turns the flag on, so a client that still took it over would fail the last
  // expectation.
  slow.resolve({ flags: [flag('us_6861_change_password', true)] });
  await fetching;
  expect(requests[0]?.query).toEqual([['identifier', 'lan']]);
  expect(flags.isEnabledCached('us_6861_change_password')).toBe(false);
});

test('traits are sent for a customer only', async () => {
  const flags = start();
  replies['traits/'] = [];
  expect(String((await flags.updateTraits({ app: 'TIRO' }))._unsafeUnwrapErr())).toBe(
    'FeatureFlagFailure.unexpected(message: null trait)',
  );
  userId = 'lan';
  expect((await flags.updateTraits({ app: 'TIRO' })).isOk()).toBe(true);
  // Holds one request for two calls: without a user id, the first ended before anything was sent.
  expect(requests.map((request) => request.body)).toEqual([
    { kind: 'json', value: [{ identity: { identifier: 'lan' }, key: 'app', value: 'TIRO' }] },
  ]);
});
