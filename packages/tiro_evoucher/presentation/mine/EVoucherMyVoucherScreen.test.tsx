/*
 * Checks that a voucher just bought appears exactly once in the customer's list, whether or not
 * the lender already lists it. The screen gets the voucher as its argument while a fake service
 * answers with the purchases of each case.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { ImageServiceBase } from 'kub_platform';
import { Messages } from 'sarvo_l10n';
import { parseDateTime } from 'sarvo_shared_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { VoucherApi } from 'selfcareapi/vouchers';
import { expect, test } from 'vitest';
import { EVoucherMyVoucherScreen } from './EVoucherMyVoucherScreen.tsx';

const merchant = { id: '1', name: 'Café', imageUrl: '' };
const bought = {
  id: '3',
  product: { id: '7', name: 'Coffee', merchant, imageUrl: '', price: new Decimal(90_000) },
  code: 'X',
  purchasedAt: parseDateTime('2027-01-01 10:00:00'),
  validTo: parseDateTime('2027-01-31 10:00:00'),
  isExpired: false,
};

// With [] the screen must add the voucher itself; with [bought] it must see the same id and add
// nothing.
test.each([
  ['not yet', []],
  ['already', [bought]],
])('who has just paid for a voucher finds it once, where the lender lists it %s', async (_, purchases) => {
  await Messages.setLocale('en_VN');
  await openScreen(<EVoucherMyVoucherScreen bought={bought} />, {
    register(locator) {
      locator.registerSingleton(VoucherApi, { getPurchases: async () => purchases } as never);
      locator.registerSingleton(ImageServiceBase, { getUrlFromId: () => '' });
    },
  });
  // findAllByText also accepts several matches, so a duplicate fails on the length.
  expect(await screen.findAllByText('Coffee')).toHaveLength(1);
});
