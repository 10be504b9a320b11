/*
 * Plays an order that the back-end takes but answers with an error, and expects the screen to
 * report success after one POST. It goes through the finder that `TiroGolden` registers, so
 * package, repository and screen are tested together.
 */
import { screen } from '@testing-library/react';
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { testClient } from 'sarvo_http/testing';
import { BegunStoreToken, EndFinders, EndFindersToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { MessageLayer } from 'sarvo_ui';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { GoldenFooApi } from 'selfcareapi/goldenFoos';
import { vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { TiroGolden } from '../TiroGolden.ts';
import { GoldenFooViewScreen } from './GoldenFooViewScreen.tsx';

test('an order whose answer got lost is found among those that were taken, and not sent again', async () => {
  // What the back-end has taken; it starts empty, so an order found in it must come from this
  // test's tap.
  const orders: { readonly id: number; readonly amount: number }[] = [];
  const { client, backEnd } = testClient(({ method, path }) => {
    // Other paths all give the record, with the `id` and amount that the order button needs in
    // order to appear.
    if (!path.endsWith('/orders')) return { body: { id: 7, amount: 100 } };
    if (method === 'GET') return { body: orders };
    // The order is kept before the 502 goes out, which makes it a lost answer and not a refused
    // order.
    orders.push({ id: 1, amount: 100 });
    return { status: 502 };
  });
  const register = (di: ServiceLocator) => {
    recordTracking(di);
    di.registerSingleton(GoldenFooApi, GoldenFooApi.over(client));
    di.registerSingleton(KubStorageProvider, {} as never);
    di.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
    di.registerSingleton(BegunStoreToken, testBegunStore());
    di.registerSingleton(EndFindersToken, new EndFinders());
    // Has to follow the `EndFinders` line, as it fetches them straight away to add its own.
    new TiroGolden().registerDependencies(di);
  };
  const page = (
    <>
      <GoldenFooViewScreen id="7" />
      <MessageLayer />
    </>
  );
  await openScreen(page, { register });
  await tap(screen.getByText('Đặt Golden Foo'));
  expect(await screen.findByText('Đã đặt Golden Foo.')).toBeTruthy();
  // Success alone would not show this: a second POST would also have ended in an order.
  expect(backEnd.mock.calls.filter(([{ method }]) => method === 'POST')).toHaveLength(1);
});
