/*
 * Checks that a customer whose payment went through can't pay twice while the app is still looking
 * for the voucher. The fake server answers the payment with an error although the purchase then
 * turns up in the list, and afterwards the connection fails or hangs. The test taps the button
 * again where it can, then expects the success notice and a single payment.
 */
import { act, screen } from '@testing-library/react';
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
import { expect, test, vi } from 'vitest';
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

// The second case never settles, so only the time limit of the screen can end that wait.
test.each([
  ['fails', () => ({ status: 500 })],
  ['is slow', () => new Promise<never>(() => {})],
])(
  'who has paid reads so and can’t pay again before, where the connection %s until the voucher is there',
  async (_, answer) => {
    Messages.setLocale('en_VN');
    const headers = { 'content-type': 'application/json' };
    // Requests for purchases take these in turn: the first finds nothing, the second finds the
    // voucher, and later ones get the answer of the test case.
    const lists = [[], [purchase]];
    let payments = 0;
    const { di } = testServices(({ method, path }) => {
      // 500,000 available covers the price of 90,000, so the card is chosen by default and the
      // button works without a choice.
      if (path.endsWith('/payment-methods'))
        return { body: [{ accountNumber: '61', name: 'Card', available: 500_000 }], headers };
      if (method === 'POST') {
        // Counted before the error goes out, so a payment that seems to fail counts too.
        payments++;
        return { status: 500, body: { code: 7 }, headers };
      }
      const body = lists.shift();
      return body ? { body, headers } : answer();
    });
    const images = { getUrlFromId: () => '' };
    di.registerSingleton(ImageServiceBase, images);
    // The same voucher as the screen knows it: ids are strings and the price is a Decimal, unlike
    // in the server's answer above.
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
        // Lets the order look for its own outcome among the purchases when the reply to the
        // payment doesn't tell.
        finders.add('voucher', { list: (id) => voucherRepository(di).findPurchases(id) });
        locator.registerSingleton(EndFindersToken, finders);
        locator.registerSingleton(ICurrentUserRepository, {
          getCurrentUser: async () => undefined,
        } as unknown as ICurrentUserRepository);
        locator.registerSingleton(ProductChangesToken, new ProductChanges());
      },
    });
    const pay = await screen.findByRole('button', { name: /^Pay/ });
    await tap(pay);
    // Once both lists are used up, the purchase has been found, and the next request meets the
    // broken connection.
    await vi.waitFor(() => expect(lists).toEqual([]));
    // Lets pending updates render, so that the second tap meets the button in its current state.
    await act(async () => {});
    // Nothing covers the button yet.
    if (screen.queryByRole('dialog') === null) await tap(pay);
    // The wait must outlast the two seconds for which the screen itself looks for the voucher.
    await screen.findByText('Your payment was successful!', {}, { timeout: 5000 });
    expect(payments).toBe(1);
  },
);
