/*
 * Runs browser analytics behind the real event service and channel, with only the beacon faked,
 * and reads from the posted JSON what leaves the page. Each test opens its own client, but they
 * share one beacon mock that nothing here clears, so its calls pile up from test to test.
 */
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import { afterAll, expect, test, vi } from 'vitest';
import { FirebaseEventTrackingService } from '../channels/FirebaseEventTrackingService.ts';
import { LateChannels } from '../LateChannels.ts';
import { ProductionEventTrackingService } from '../ProductionEventTrackingService.ts';
import { BrowserAnalytics } from './BrowserAnalytics.ts';

const sendBeacon = vi.fn<(url: string, body: string) => boolean>(() => true);
vi.stubGlobal('navigator', { sendBeacon });
afterAll(() => void vi.unstubAllGlobals());

/** Analytics of a browser, and how they tell an event. */
async function openAnalytics(properties: GlobalTrackingProperties) {
  const analytics = new BrowserAnalytics('https://analytics.test');
  const channel = new FirebaseEventTrackingService({ analytics, takes: () => true });
  const channels = new LateChannels(properties, async () => [channel], recordingLogger());
  await channels.open();
  const events = new ProductionEventTrackingService(properties, channels);
  const track = async (userProperty = {}) => {
    events.trackEvent('click', {}, { event: undefined, userProperty });
    await settled();
    // Two overlapping calls may both get the later body, so the first test reads the calls
    // themselves.
    return sendBeacon.mock.lastCall?.[1];
  };
  return { events, track };
}

test('of two events in one moment, each goes with its own dimensions', async () => {
  const { track } = await openAnalytics({});
  await Promise.all(['111', '222'].map((cd_contract_number) => track({ cd_contract_number })));
  // Reads every call since the start, so a test that sends events before this one would lengthen
  // the list.
  const sent = sendBeacon.mock.calls.map(([, body]) => JSON.parse(body).userProperties.cd_contract_number);
  expect(sent).toEqual(['111', '222']);
});

test('what is cleared no longer goes out with events', async () => {
  const properties: GlobalTrackingProperties = { abTest: 'new_flow', sessionId: 's-1' };
  const { track } = await openAnalytics(properties);
  expect(await track()).toContain('new_flow');
  // Changed in place: the services hold this same object and must read it anew for each event.
  properties.abTest = undefined;
  const sent = await track();
  expect(sent).toContain('s-1');
  expect(sent).not.toContain('cd_abtest');
});

test('once signed out, a browser tells nothing more of the customer, whoever had set it', async () => {
  const properties: GlobalTrackingProperties = { sessionId: 's-1' };
  const { events, track } = await openAnalytics(properties);
  events.setUser({
    isExistingUser: true,
    isInsider: false,
    userId: 'u',
    cuid: 'secret',
    phoneNumber: 'secret',
  });
  properties.contractNumber = 'secret';
  // The secrets come in by three ways: the user, the shared properties and the event itself.
  // Signing out must end all three, while the session id stays.
  expect(await track({ cd_card: 'secret' })).toContain('secret');
  events.setUser({ isExistingUser: false, isInsider: false, userId: '' });
  const sent = await track();
  expect(sent).toContain('s-1');
  expect(sent).not.toContain('secret');
});
