import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import type { TrackingChannel } from '../domain/TrackingChannel.ts';
import { LateChannels } from './LateChannels.ts';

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
  const load = vi
    .fn(async () => [channel('firebase', true), channel('sas360')])
    .mockRejectedValueOnce(new Error('offline'));
  const channels = new LateChannels(load, logger);
  const track = (event: string) => channels.use((it) => it.trackEvent(event, {}, { userProperty: {} }));

  track('first');
  await settled();
  expect(load).not.toHaveBeenCalled();

  await channels.open();
  track('second');
  await settled();
  track('third');
  await settled();
  expect(heard).toEqual(['sas360 first', 'sas360 second', 'sas360 third']);
  expect(load).toHaveBeenCalledTimes(2);
  expect(logger.lines.join()).toContain('Analytics channel firebase failed Error: broken');
});
