/*
 * Opens the history screen against a fake client and checks two things: purchases of one day share
 * a heading, and a cancelled authorization is shown as cancelled. The real BNPLApi runs over that
 * client, so the reply passes through the product's own reading of it before it is drawn.
 */
import { screen } from '@testing-library/react';
import { testClient } from 'sarvo_http/testing';
import { Messages } from 'sarvo_l10n';
import { openScreen } from 'sarvo_ui_components/testing';
import { BNPLApi } from 'selfcareapi/bnpl';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test } from 'vitest';
import { BnplHistoryScreen } from './BnplHistoryScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

test('purchases of one day have one heading, and one that was cancelled is not said to be pending', async () => {
  // Three in the morning UTC is 10 May in every zone from UTC-3 to UTC+14, so the expected heading
  // does not hang on where the test runs.
  const purchase = { date: '2026-05-10T03:00:00Z', amount: 5000, currency: 'VND' };
  const { client } = testClient(() => ({
    body: {
      transactions: [
        { ...purchase, id: 3, title: 'Tea', transactionType: 'purchase' },
        {
          ...purchase,
          id: 2,
          title: 'Rice',
          transactionType: 'authorization',
          bnplTransactionStatus: 'cancelled',
        },
        { ...purchase, id: 1, title: 'Oil', transactionType: 'transaction' },
      ],
    },
  }));
  await openScreen(<BnplHistoryScreen accountNumber="7" />, {
    register(locator) {
      locator.registerSingleton(BNPLApi, BNPLApi.over(client));
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      recordTracking(locator);
    },
  });
  // The list arrives asynchronously. Without this wait the check for no "pending" would pass on a
  // page that is still empty.
  await screen.findByText('Oil');
  expect(screen.getAllByText('10/05/2026')).toHaveLength(1);
  expect(screen.queryByText(/pending/i)).toBeNull();
  // getByText throws unless exactly one element matches, so this line is a check by itself.
  screen.getByText('Cancelled');
});
