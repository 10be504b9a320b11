import { act, screen } from '@testing-library/react';
import { err, ok, type Result } from 'neverthrow';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { Failure } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test } from 'vitest';
import { RecentChanges, RecentChangesToken } from '../../application/RecentChanges.ts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { type CardRepository, CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { CardGatewayToken } from '../../infrastructure/gateway/cardGateway.ts';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsManagementScreen } from './CardsManagementScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

const first = toCard({ pcid: '1', cardStatus: 'ACTIVE', ecommerceChip: 'ON' });
const second = toCard({ pcid: '2', cardStatus: 'BLOCKED', blockTypes: ['CUSTOMER'], ecommerceChip: 'OFF' });

/** The lender tells of the cards what `answers` say, in turn. */
async function open(...answers: Result<readonly CardInfo[], unknown>[]) {
  const changes = new ProductChanges();
  const recent = new RecentChanges();
  const repository = { getCards: async () => answers.shift() };
  await openScreen(<CardsManagementScreen contractNumber="9" fromCardDetail />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(ProductChangesToken, changes);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(RecentChangesToken, recent);
      locator.registerSingleton(CardGatewayToken, () => Promise.reject(new Error('unused')));
      locator.registerSingleton(CardRepositoryToken, repository as unknown as CardRepository);
    },
  });
  return { recent, reload: () => act(async () => changes.cards.next()) };
}

test('the card in front stays there when others come or go, and gives way only when it has gone', async () => {
  const { reload } = await open(
    ok([second, first]),
    ok([first, second]),
    err(Failure('unexpected')),
    ok([first]),
  );
  const seesSecond = () => screen.queryByText('Off') !== null;
  expect(seesSecond()).toBe(true);
  await reload();
  expect(seesSecond()).toBe(true);
  await reload();
  expect(seesSecond()).toBe(true);
  await reload();
  expect(seesSecond()).toBe(false);
  await screen.findByText('On');
});

test('a card that was ordered is in front, on its way, once the lender lists it', async () => {
  const ordered = toCard({ pcid: '3', cardStatus: 'INACTIVE' });
  const { reload } = await open(ok([first, second]), ok([first, second, ordered]), ok([first, ordered]));
  for (const _ of ['it comes', 'the old one goes']) {
    await reload();
    screen.getByText(/Your card is on its way/);
  }
});

test('cards that could not be had can be asked for again', async () => {
  await open(err(Failure('unexpected')), ok([]));
  await tap(await screen.findByRole('button', { name: 'Try Again' }));
  await screen.findByText('There is no card to display');
});

test('a card that was just changed is shown so, though the lender is slow to tell it', async () => {
  const { recent, reload } = await open(ok([first]), ok([first]), ok([first]));
  await act(async () => recent.add('1', { ecommerceChip: 'OFF' }));
  await reload();
  screen.getByText('Off');
});
