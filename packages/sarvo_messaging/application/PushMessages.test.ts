/*
 * Runs PushMessages on a fake device whose `received` and `tapped` streams the test feeds by hand.
 * `open` subscribes to both roads before anything is delivered, since a Subject does not replay,
 * and gathers what listeners hear, what is shown and what is tracked. A test delivers, awaits
 * `settle`, then compares these lists.
 */
import { Subject } from 'rxjs';
import type { PushMessage } from 'sarvo_shared';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import type { Delivery } from '../domain/Delivery.ts';
import { PushMessages } from './PushMessages.ts';

function open() {
  const shown: (string | undefined)[] = [];
  const told: string[] = [];
  const device = {
    received: new Subject<Delivery>(),
    tapped: new Subject<Delivery>(),
    // Shows by noting the words. With `isTapped` in the data it plays a customer who taps at once,
    // handing back the very delivery it was given, `wasReceived` included.
    async show({ title, text, imageUrl }: PushMessage, delivery: Delivery) {
      shown.push(title, text, imageUrl);
      if (delivery.data.isTapped) device.tapped.next(delivery);
    },
  };
  const tapped = new Set<string>();
  const reportDelivery = vi.fn(async () => {});
  const logger = recordingLogger();
  const messages = new PushMessages({
    device,
    // The size is read before the add: for a new id 0 < 1 is true, and for the same id again 1 < 1
    // is false.
    isFirstTap: async (id) => tapped.size < tapped.add(id).size,
    isMarketings: async (data) => 'campaign' in data,
    reportDelivery,
    tracking: () => ({ trackAnalyticsEvent: ({ action }) => void told.push(action) }),
    logger,
  });
  // Both roads write to one list, so a test can check the order between them and not just within
  // each.
  const heard: [string, PushMessage][] = [];
  messages.received.subscribe((message) => heard.push(['received', message]));
  messages.tapped.subscribe((message) => heard.push(['tapped', message]));
  // A timer fires after the promise steps that are pending, which is enough because no fake here
  // waits for a timer itself.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  return { device, shown, told, messages, reportDelivery, logger, heard, settle };
}

test('a message is told by the name of its type, and reported; one that is tapped was received first', async () => {
  const { device, heard, reportDelivery, settle } = open();
  device.received.next({ id: '1', data: { notificationType: 'zavo.orders.cancelled', MSID: 'm1' } });
  device.received.next({ id: '2', data: { notificationType: 'zavo.orders.canceled' } });
  await settle();
  // Known from its tap alone. It is heard as received first, and the second tap is dropped by
  // `isFirstTap`.
  const delivery = { id: '3', data: { MSID: 'm3' } };
  device.tapped.next(delivery);
  // The platform tells of it once more.
  device.tapped.next(delivery);
  await settle();
  expect(
    heard.map(([road, { id, data, hasOpenedApp }]) => [road, id, data?.notificationType, hasOpenedApp]),
  ).toEqual([
    ['received', '1', 'ordersCanceled', undefined],
    ['received', '2', 'unknown', undefined],
    ['received', '3', undefined, true],
    ['tapped', '3', undefined, true],
  ]);
  // 'm3' is missing because delivery is reported on the road of received messages, not on that of
  // taps; message 2 has no MSID.
  expect(reportDelivery.mock.calls).toEqual([['m1']]);
});

test('what is not for the app, or breaks the agreed form, goes no further, and no log holds what a message says', async () => {
  const { device, heard, logger, settle } = open();
  device.received.next({ id: '1', data: { campaign: '7' } });
  device.received.next({ id: '2', data: { 'af-uinstall-tracking': 'true' } });
  device.received.next({ id: '3', data: { deeplink: { path: '/blogs' } } });
  // Without data, the `in` check of `isMarketings` throws. That message 4 is still heard shows
  // that the stream outlives the error.
  device.received.next({ id: '5' } as Delivery);
  device.received.next({ id: '4', notification: { body: 'Your code is 123456' }, data: {} });
  await settle();
  expect(heard.map(([, { id }]) => id)).toEqual(['4']);
  expect(JSON.stringify(logger)).not.toContain('123456');
});

test('a message counts as received once, also one that was heard of only when it was tapped', async () => {
  const { device, told, messages, settle } = open();
  // Message 1 is noted on arrival, and its tap carries `wasReceived`, so the tap adds just
  // 'message_tapped'. Message 2 has no such mark and is noted when tapped, which gives the second
  // pair.
  device.received.next({ id: '1', notification: { body: 'Shown by the app' }, data: { isTapped: true } });
  await settle();
  device.tapped.next({ id: '2', notification: { body: 'Shown while the app was away' }, data: {} });
  await settle();
  expect(told).toEqual(['message_received', 'message_tapped', 'message_received', 'message_tapped']);
  expect(messages.history.state.map(({ message }) => message.id)).toEqual(['2', '1']);
});

test('the app shows what has a notification of a kind to be shown, in words that may stand in the data', async () => {
  const { device, shown, settle } = open();
  const FCM_IMAGE = 'https://pictures.test/1.png';
  const data = { title: 'Ưu đãi', body: 'Hôm nay', FCM_IMAGE };
  // Message 1 has no notification and message 2 is of an unknown type, so neither is shown.
  // Message 3 is: its own body wins over 'Hôm nay', while title and picture come from the data.
  device.received.next({ id: '1', data });
  device.received.next({ id: '2', notification: {}, data: { ...data, notificationType: 'unknown' } });
  device.received.next({ id: '3', notification: { body: 'Chỉ hôm nay' }, data });
  await settle();
  expect(shown).toEqual(['Ưu đãi', 'Chỉ hôm nay', FCM_IMAGE]);
});
