import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { ImageServiceBase } from 'kub_platform';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken, EndFinders, EndFindersToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VoucherApi } from 'selfcareapi/vouchers';
import { testServices } from 'tiro_api/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { expect, test } from 'vitest';
import { voucherRepository } from '../../infrastructure/voucherRepository.ts';
import { EVoucherCheckoutScreen } from './EVoucherCheckoutScreen.tsx';

const merchant = { id: 1, name: 'Café' };
const voucher = { id: 7, name: 'Coffee', merchant, price: 90_000 };
const purchase = {
  id: 3,
  product: voucher,
  code: 'X',
  purchasedAt: '2026-01-01T10:00:00Z',
  validTo: '2027-01-01T10:00:00Z',
};

test('who has paid reads so, also where the connection then fails before the voucher is there', async () => {
  Messages.setLocale('en_VN');
  const headers = { 'content-type': 'application/json' };
  const lists = [[], [purchase]];
  const { di } = testServices(({ method, path }) => {
    if (path.endsWith('/payment-methods'))
      return { body: [{ accountNumber: '61', name: 'Card', available: 500_000 }], headers };
    const body = method === 'GET' && lists.shift();
    return body ? { body, headers } : { status: 500, body: { code: 7 }, headers };
  });
  const images = { getUrlFromId: () => '' };
  di.registerSingleton(ImageServiceBase, images);
  const shown = {
    id: '7',
    name: 'Coffee',
    merchant: { id: '1', name: 'Café', imageUrl: '' },
    imageUrl: '',
    price: new Decimal(90_000),
  };
  await openScreen(<EVoucherCheckoutScreen voucher={shown} />, {
    register(locator) {
      locator.registerSingleton(VoucherApi, di.get(VoucherApi));
      locator.registerSingleton(ImageServiceBase, images);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      const finders = new EndFinders();
      finders.add('voucher', { list: (id) => voucherRepository(di).findPurchases(id) });
      locator.registerSingleton(EndFindersToken, finders);
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => undefined,
      } as unknown as ICurrentUserRepository);
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
    },
  });
  await tap(await screen.findByRole('button', { name: /^Pay/ }));
  await screen.findByText('Your payment was successful!', {}, { timeout: 5000 });
  expect(lists).toEqual([]);
});
