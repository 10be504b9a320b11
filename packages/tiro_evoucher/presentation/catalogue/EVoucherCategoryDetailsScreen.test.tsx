/*
 * Drives the category screen through a first load, a change of order that fails and a retry that
 * succeeds. The service is replaced by a queue of prepared answers, so the order of requests
 * decides what each step sees. The old voucher must stay on screen until the new page has arrived.
 */
import { act, screen } from '@testing-library/react';
import { ImageServiceBase } from 'kub_platform';
import { Messages } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VoucherApi } from 'selfcareapi/vouchers';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { EVoucherCategoryDetailsScreen } from './EVoucherCategoryDetailsScreen.tsx';

test('vouchers stay until they are there in another order, and when that could not be had', async () => {
  CurrencyFormatter.init('vnd');
  await Messages.setLocale('en_VN');
  const headers = { 'content-type': 'application/json' };
  const pageOf = (name: string) => {
    const items = [{ id: 1, name, merchant: { id: 1, name: 'Café' }, price: 90_000 }];
    return { body: { totalCount: 1, items }, headers };
  };
  // Left open so that the screen can be examined while the retry is still waiting.
  const cheap = Promise.withResolvers<ReturnType<typeof pageOf>>();
  // Used up from the front: first load, failed reorder, retry. A fourth request would get status
  // 500.
  const answers = [pageOf('Coffee'), { status: 500 }, cheap.promise];
  const { di } = testServices(() => answers.shift() ?? { status: 500 });
  const images = { getUrlFromId: () => '' };
  di.registerSingleton(ImageServiceBase, images);
  await openScreen(<EVoucherCategoryDetailsScreen title="Drinks" />, {
    register(locator) {
      locator.registerSingleton(VoucherApi, di.get(VoucherApi));
      locator.registerSingleton(ImageServiceBase, images);
    },
  });
  await screen.findByText('Coffee');
  await tap(screen.getByTestId('__sort_discountAmount__'));
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  screen.getByText('Coffee');
  await tap(retry);
  screen.getByText('Coffee');
  screen.getByTestId('__progressIndicator__');
  // Only now does the retry get its page, and Tea may take Coffee's place.
  await act(async () => cheap.resolve(pageOf('Tea')));
  await screen.findByText('Tea');
  expect(screen.queryByText('Coffee')).toBeNull();
});
