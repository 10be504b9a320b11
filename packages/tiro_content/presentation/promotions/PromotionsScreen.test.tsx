/*
 * Drives the two promotion screens through a faked HTTP client, with the service locator filled by
 * hand. The first test covers recovery after a failure and what a tap tracks and opens; the second
 * covers the order in which the detail screen's two loads may finish.
 */
import { screen } from '@testing-library/react';
import { ImageServiceBase } from 'kub_platform';
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import type { HttpResponse } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { IEnumerationsRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { PromosApi } from 'selfcareapi/promotions';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { PromotionDetailScreen } from './PromotionDetailScreen.tsx';
import { PromotionsScreen } from './PromotionsScreen.tsx';

test('promotions and their categories that could not be had come when asked for again, and a tap opens one', async () => {
  // Used up one per request: the first fails with 503, the second brings the promotion, and later
  // ones get an empty answer.
  const answers = [
    { status: 503 },
    { body: { totalCount: 1, items: [{ id: '7', localizedTitle: 'Trả góp 0%' }] } },
  ];
  const { client } = testClient(() => answers.shift() ?? {});
  const getPromosCategories = vi.fn(async () => ok({ items: [{ id: '1', key: 'card', title: 'Thẻ' }] }));
  // Only the first call fails; the next falls back to the function above and returns the category.
  getPromosCategories.mockResolvedValueOnce(err('unexpected') as never);
  let sent: ReturnType<typeof recordTracking> = [];
  const register = (di: ServiceLocator) => {
    sent = recordTracking(di);
    di.registerSingleton(PromosApi, PromosApi.over(client));
    di.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
    const flags = testFlags({ us_76983_promos_display_categories: '' });
    di.registerSingleton(IFeatureFlagRepository, flags.repository);
    di.registerSingleton(IEnumerationsRepository, { getPromosCategories } as never);
  };
  const navigator = await openScreen(<PromotionsScreen />, { register });
  // Replaced so that the tap records its arguments without opening the detail screen.
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  // The one button on the failed screen asks again for the list and the categories together.
  await tap(screen.getByRole('button'));
  screen.getByRole('tab', { name: 'Thẻ' });
  await tap(screen.getByText('Trả góp 0%'));
  expect(opened.mock.lastCall?.[1]).toEqual({ arguments: { promoId: '7' } });
  // The view comes first, then the tap: index 0 and id 7 give promo_item_0_7. The failed load and
  // the retry add no event of their own.
  expect(sent.map(({ properties }) => properties.label1)).toEqual(['promos_screen', 'promo_item_0_7']);
});

test('a promotion waits for no others', async () => {
  // Held open by hand, so that the related request is still waiting when the promotion must
  // already be visible.
  const related = Promise.withResolvers<Partial<HttpResponse>>();
  const { client } = testClient(({ path }) =>
    path.endsWith('/related') ? related.promise : { body: { id: '1', localizedTitle: 'Hoàn tiền' } },
  );
  await openScreen(<PromotionDetailScreen promoId="1" />, {
    register: (di) => {
      recordTracking(di);
      di.registerSingleton(PromosApi, PromosApi.over(client));
      di.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
    },
  });
  await screen.findByText('Hoàn tiền');
  // Released only now; the related card has to appear on the page already drawn.
  related.resolve({ body: { items: [{ id: '2', localizedTitle: 'Trả góp' }] } });
  await screen.findByText('Trả góp');
});
