/*
 * Checks how analytics calls wait until the channels are loaded: they keep their order and their
 * moment, a later event repeats a failed load, and a broken channel does not stop the next. The
 * second test goes through ProductionEventTrackingService, which shares one properties object with
 * the queue.
 */
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import type { TrackingChannel } from '../domain/TrackingChannel.ts';
import { LateChannels } from './LateChannels.ts';
import { ProductionEventTrackingService } from './ProductionEventTrackingService.ts';

const logger = recordingLogger();

test('events wait in order for the channels, which load again when they could not', async () => {
  const heard: string[] = [];
  const channel = (name: TrackingChannel['name'], isBroken = false): TrackingChannel => ({
    name,
    trackEvent: async (event) => {
      if (isBroken) throw new Error('broken');
      heard.push(`${name} ${event}`);
    },
    trackScreenEvent: async () => {},
  });
  // The first load rejects. Later ones put the broken channel ahead of the working one, to show
  // that its failure stays its own.
  const load = vi
    .fn(async () => [channel('firebase', true), channel('sas360')])
    .mockRejectedValueOnce(new Error('offline'));
  const channels = new LateChannels({}, load, logger);
  const track = (event: string) =>
    channels.use((it, moment) => it.trackEvent(event, {}, { userProperty: {} }, moment));

  track('first');
  await settled();
  // An event alone does not start the first load; that takes open().
  expect(load).not.toHaveBeenCalled();

  await channels.open();
  // The load has failed by now, so this event queues behind "first" and starts the second load,
  // which releases both. "third" then finds the channels ready, so the count of loads stays at
  // two.
  track('second');
  await settled();
  track('third');
  await settled();
  expect(heard).toEqual(['sas360 first', 'sas360 second', 'sas360 third']);
  expect(load).toHaveBeenCalledTimes(2);
  expect(logger.lines.join()).toContain('Analytics channel firebase failed Error: broken');
});

test('what waited is told as it was when it happened', async () => {
  const heard: unknown[] = [];
  const channel: TrackingChannel = {
    name: 'firebase',
    trackEvent: async () => {},
    trackScreenEvent: async (screen, _, { time, global }) =>
      void heard.push([screen, global.previousScreen, global.userId, time]),
  };
  const properties: GlobalTrackingProperties = {};
  const channels = new LateChannels(properties, async () => [channel], logger);
  const events = new ProductionEventTrackingService(properties, channels);
  const clock = vi.spyOn(Date, 'now').mockReturnValue(1);
  events.trackScreenEvent('splash', {});
  Object.assign(properties, { previousScreen: 'splash', userId: 'u-1' });
  clock.mockReturnValue(2);
  events.trackScreenEvent('home', {});
  // Changed in place while both events still wait. "home" must keep "splash" and "u-1", as the
  // properties were copied when it was tracked.
  Object.assign(properties, { previousScreen: 'home', userId: 'u-2' });
  clock.mockReturnValue(3);

  await channels.open();
  expect(heard).toEqual([
    ['splash', undefined, undefined, 1],
    ['home', 'splash', 'u-1', 2],
  ]);
});
