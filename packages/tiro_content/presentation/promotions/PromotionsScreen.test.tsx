import { screen } from '@testing-library/react';
import { ImageServiceBase } from 'kub_platform';
import { err } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { testClient } from 'sarvo_http/testing';
import { IEnumerationsRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { PromosApi } from 'selfcareapi/promotions';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { PromotionsScreen } from './PromotionsScreen.tsx';

test('promotions that could not be had come when asked for again, and a tap opens one', async () => {
  const answers = [
    { status: 503 },
    { body: { totalCount: 1, items: [{ id: '7', localizedTitle: 'Trả góp 0%' }] } },
  ];
  const { client } = testClient(() => answers.shift() ?? {});
  let sent: ReturnType<typeof recordTracking> = [];
  const register = (di: ServiceLocator) => {
    sent = recordTracking(di);
    di.registerSingleton(PromosApi, PromosApi.over(client));
    di.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
    di.registerSingleton(IEnumerationsRepository, { getPromosCategories: async () => err('x') } as never);
  };
  const navigator = await openScreen(<PromotionsScreen />, { register });
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByRole('button'));
  await tap(screen.getByText('Trả góp 0%'));
  expect(opened.mock.lastCall?.[1]).toEqual({ arguments: { promoId: '7' } });
  expect(sent.map(({ properties }) => properties.label1)).toEqual(['promos_screen', 'promo_item_0_7']);
});
