/*
 * Checks the forwarder's batching, its handover of events between runs, the delayed install
 * referrer and the request that finally goes out. The first three tests use a real event storage
 * over an in-memory provider and a repository that only records its batches. The last one loads
 * the channels from a signed-in app and reads back what a sandbox server received. Timers are
 * faked throughout, so the five seconds pass only when a test advances them.
 */
import { type KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ok } from 'neverthrow';
import { createSandbox } from 'sandbox';
import { createSignedInApp } from 'sarvo_auth/testing';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import type { EventData } from '../../domain/EventData.ts';
import { momentOf, type TrackingChannel } from '../../domain/TrackingChannel.ts';
import { vietnamTracking } from '../../markets/vietnam.ts';
import { loadChannels } from '../channels/loadChannels.ts';
import { ForvarderEventStorage } from './ForvarderEventStorage.ts';
import { ForwarderEventTrackingService } from './ForwarderEventTrackingService.ts';

const logger = recordingLogger();

// Only the timeouts are faked; dates and network calls stay real.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));

/**
 * Each call stands for one start of the app. Passing the same storage to two calls lets the second
 * find what the first one saved.
 */
function openForwarder(storage: KubStorageProvider, properties: GlobalTrackingProperties = {}) {
  const sent: (readonly EventData[])[] = [];
  const forwarder = new ForwarderEventTrackingService({
    properties,
    logger,
    takes: (event) => event !== undefined,
    flags: { hasFeatureFlag: async () => ok(true) },
    repository: { logBulk: async (events) => ok(void sent.push(events)) },
    storage: new ForvarderEventStorage(storage, logger),
  });
  return { forwarder, sent, names: () => sent.flat().map(({ eventName }) => eventName) };
}

/**
 * The event given here is defined, so the `takes` of openForwarder accepts it.
 */
const track = (forwarder: TrackingChannel, name: string) =>
  forwarder.trackEvent(name, {}, { event: 'homeDashboardView', userProperty: {} }, momentOf({}));

test('five seconds of events leave together, at most 99 a request', async () => {
  const { forwarder, sent } = openForwarder(new ReactiveInMemoryStorageProvider(logger));
  await Promise.all(Array.from({ length: 250 }, (_, index) => track(forwarder, String(index))));
  // 4900 and 100 milliseconds make up the 5000 of a batch, so the two checks stand just before and
  // at its end.
  await vi.advanceTimersByTimeAsync(4900);
  expect(sent).toEqual([]);
  await vi.advanceTimersByTimeAsync(100);
  expect(sent.map((batch) => batch.length)).toEqual([99, 99, 52]);
  // Events keep their order within a slice and from one slice to the next.
  expect(sent.flat().map(({ eventName }) => Number(eventName))).toEqual([...Array(250).keys()]);
});

test('what an app could not send when it ended, the next one sends once, before its own', async () => {
  const storage = new ReactiveInMemoryStorageProvider(logger);
  const ended = openForwarder(storage);
  await track(ended.forwarder, 'saved 1');
  await track(ended.forwarder, 'saved 2');
  // Long enough for the write to finish, yet far short of the five seconds after which this run
  // would send the events itself.
  await vi.advanceTimersByTimeAsync(10);

  const next = openForwarder(storage);
  // While the last run's events are still being read.
  await track(next.forwarder, 'new');
  await vi.advanceTimersByTimeAsync(5000);
  // The first run's timer fires in these five seconds too, but it records into its own `sent`, so
  // only the second run's events are counted here.
  expect(next.names()).toEqual(['saved 1', 'saved 2', 'new']);

  // Taking the events emptied the list, and an empty list is written by deleting the key. A third
  // start therefore finds nothing to send.
  const last = openForwarder(storage);
  await vi.advanceTimersByTimeAsync(5000);
  expect(last.names()).toEqual([]);
});

test('an installation is reported once its customer has an id', async () => {
  const properties: GlobalTrackingProperties = {};
  const { forwarder, sent } = openForwarder(new ReactiveInMemoryStorageProvider(logger), properties);
  await forwarder.trackInstallReferrer('utm_source=store');
  // The service holds this same object and reads the id from it at each call, so setting it here
  // is enough.
  properties.userId = 'u-1';
  await forwarder.setUser();
  // The first call has used up the waiting referrer, so this one adds nothing. The single expected
  // element proves it, as toMatchObject also compares the length of arrays.
  await forwarder.setUser();
  await vi.advanceTimersByTimeAsync(5000);
  expect(sent.flat()).toMatchObject([
    { eventName: 'android_install', label: 'utm_source=store', userProperties: { Prop_userid: 'u-1' } },
  ]);
});

test('the collector of the lender gets events with the session of the customer', async () => {
  const sandbox = await createSandbox().listen();
  afterAll(() => sandbox.close());
  const flags = { us_17968_events_gapp_to_dwh: '' };
  const { locator } = await createSignedInApp({ url: `${sandbox.url}/`, flags });
  const properties: GlobalTrackingProperties = { cuid: '77', isInsider: true };
  // Must come before loadChannels, which looks the properties up at once.
  locator.registerSingleton(GlobalTrackingProperties, properties);
  const settings = { ...vietnamTracking, enabledChannels: ['googleAnalytics360'] } as const;
  // Takes the first channel of the list, so the test depends on the order in which they are
  // created. With an empty list nothing would be sent and the wait below would fail.
  const [forwarder] = await loadChannels(locator, settings);
  await forwarder?.trackScreenEvent('loans', { own: 'x', empty: '' }, momentOf(properties));
  await vi.advanceTimersByTimeAsync(5000);

  const getCalls = async () => {
    const calls = await (await fetch(`${sandbox.url}/sandbox/requests`)).json();
    return calls.filter(({ path }: { path: string }) => path === '/event/bulk');
  };
  // The request crosses a real connection, which advancing the fake timers does not wait for.
  await vi.waitFor(async () => expect(await getCalls()).toHaveLength(1));
  const [{ status, malformed, headers, body }] = await getCalls();
  expect([status, malformed]).toEqual([204, undefined]);
  expect(headers.authorization).toMatch(/^Bearer ./);
  // The empty own dimension is gone, and cuid '77' appears twice: as cd_user_internal_id from the
  // global dimensions and as Prop_clientid, added after them.
  expect(JSON.parse(body)).toEqual([
    {
      device: { deviceId: 'phone-1', appVersion: '1.4.0', googleId: null, pushToken: null },
      data: {
        eventName: 'screen_view',
        category: 'screen_view',
        label: 'loans',
        properties: { category: 'screen_view', action: 'view', label1: 'loans' },
        userProperties: {
          own: 'x',
          cd_user_insider: 'true',
          cd_isprod: 'false',
          cd_user_internal_id: '77',
          Prop_clientid: '77',
        },
      },
      timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:.]+$/),
    },
  ]);
});
