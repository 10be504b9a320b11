/*
 * Runs the redemption and transaction screens against a made-up back end, with real navigation
 * between pages and notices. `open` registers what the screens look up, and each test supplies the
 * API answers it needs. The redemption tests press confirm and then check which message comes
 * first.
 */
import { screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test } from 'vitest';
import { RedeemPointsScreen } from './RedeemPointsScreen.tsx';
import { TransactionsScreen } from './TransactionsScreen.tsx';

// The tests look for English texts and formatted amounts, so language and currency have to be set
// before a screen opens.
beforeAll(async () => {
  CurrencyFormatter.init('vnd');
  await Messages.setLocale('en_VN');
});

/**
 * `answers` takes the place of the API and holds just the methods that a test expects to be
 * called. The default store is made anew at each call, so no order begun in one test is left over
 * in the next.
 */
const open = (
  shown: ReactNode,
  answers: Partial<Record<string, () => Promise<object>>>,
  store = testBegunStore(),
) =>
  openScreen(shown, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      locator.registerSingleton(BegunStoreToken, store);
      locator.registerSingleton(CardContractControllerApi, answers as never);
    },
  });

test('two charge backs of one purchase are both shown, and so is what has no number', async () => {
  const back = { transactionId: '7', eventType: 'CHARGE_BACK', transactionType: 'EARNING' };
  // Two pairs of equal items. A list that told its rows apart by `transactionId` could not keep
  // all four.
  const data = [back, back, { ...back, transactionId: '' }, { ...back, transactionId: '' }];
  await open(<TransactionsScreen contractNumber="9" transactionType="earning" />, {
    getEarningAndSpendingTransactions: async () => ({ code: 0, data }),
  });
  expect(await screen.findAllByTestId('__pointsTransaction__')).toHaveLength(4);
});

test('who has fewer points left than can be redeemed reads so, and enters no code for them', async () => {
  // The page is opened with 120,000 points, but the back end then tells of 50,500. That is below
  // the minimum of 100,000, so the notice has to come from the fresh balance.
  const navigator = await open(<RedeemPointsScreen contractNumber="9" available={120_000} />, {
    viewRewardPoints: async () => ({ code: 0, data: { availableBalance: 50_500 } }),
  });
  await tap(await screen.findByTestId('__redeemPointsConfirmButton__'));
  await screen.findByText(/minimum of 100.000 points/);
  // Two entries leave room for the page and the notice, but not for a page that asks for a code.
  expect(navigator.stack.entries).toHaveLength(2);
});

test('who has too few points since a redemption that nobody confirmed reads of that first', async () => {
  const store = testBegunStore();
  // Kind and subject match what `useRedemption` gives for contract 9; otherwise the page would not
  // take this order for an earlier one of its own.
  const earlier = await store.begin({
    kind: 'redemption',
    subject: '9',
    name: 'Redeem 100.000',
    amount: '100000',
    shownAt: 0,
    mayGoOn: async () => true,
  });
  // Leaves the order without a known outcome, which is what the customer must be told of before
  // anything else.
  if (earlier) await store.lose(earlier);
  const answers = { viewRewardPoints: async () => ({ code: 0, data: { availableBalance: 50_500 } }) };
  await open(<RedeemPointsScreen contractNumber="9" available={50_500} />, answers, store);
  await tap(await screen.findByTestId('__redeemPointsConfirmButton__'));
  await screen.findByText(/Redeem 100\.000/);
  // Checked only after the earlier order's text is there. Any sooner, it would hold simply because
  // nothing had been drawn yet.
  expect(screen.queryByText(/minimum of 100.000 points/)).toBeNull();
});
