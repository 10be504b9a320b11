/*
 * Runs `scannedShop` twice against scripted replies and a storage in memory. The first scan finds
 * a place and the second does not, so the last check also shows that a scan without a result
 * leaves the stored place alone.
 */
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { SarvoCore } from 'sarvo_core';
import { testServices } from 'tiro_api/testing';
import { DeeplinkCoordsStorage } from 'tiro_loan_origination_unified/links';
import { expect, test } from 'vitest';
import { DeeplinkContext } from './DeeplinkContext.ts';
import { DeeplinkModel } from './DeeplinkModel.ts';
import { OpenedDeeplink } from './OpenedDeeplink.ts';
import { scannedShop } from './scannedShop.ts';

test('the next loan application knows the place of the shop whose QR code was scanned last', async () => {
  // Used up in order: expanding, decoding, then expanding for the second scan. That one answers
  // 200 instead of 302, so no decoding follows.
  const replies = [
    { httpCode: 302, headers: { Location: 'https://shop.example/?a=1&code=m=1' } },
    { jsonData: { deeplinkLatitude: '10.7', deeplinkLongitude: '106.7' } },
    { httpCode: 200, headers: {} },
  ];
  const bodies: unknown[] = [];
  const { di, logger } = testServices(({ body }) => {
    bodies.push(body);
    return { status: 200, body: replies.shift() ?? {} };
  });
  const storage = new ReactiveInMemoryStorageProvider(logger);
  di.registerSingleton(KubStorageProvider, storage);
  const core = new SarvoCore(di, []);
  const link = new OpenedDeeplink(
    new DeeplinkModel('https://app.example/qr/gps?code=abc'),
    'https://app.example/',
  );
  await scannedShop(new DeeplinkContext(core, link));
  await scannedShop(new DeeplinkContext(core, link));
  // Index 1 is the decoding request. The message keeps its own equals sign: 'code=m=1' yields
  // 'm=1'.
  expect(bodies[1]).toMatchObject({ value: { encryptedMessage: 'm=1' } });
  expect(await new DeeplinkCoordsStorage(storage).getCoords()).toEqual({
    deeplinkLatitude: '10.7',
    deeplinkLongitude: '106.7',
  });
});
