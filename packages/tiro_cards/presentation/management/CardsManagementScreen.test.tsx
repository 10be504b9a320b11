/*
 * Checks which card the management page keeps in front, and what it says of that card, while the
 * lender's answers change. `open` queues the answers, the first load takes the first of them, and
 * each `reload` takes the next. The tests tell the cards apart by the texts on the page, such as
 * On and Off for internet payments.
 */
import { act, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi, type CardInfoDto } from 'selfcareapi/cardContracts';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test } from 'vitest';
import { RecentChanges, RecentChangesToken } from '../../application/RecentChanges.ts';
import { CardsManagementScreen } from './CardsManagementScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

/**
 * These two differ in their payment text: this one reads On and the blocked one Off, which shows
 * the tests which card is in front.
 */
const first = { pcid: '1', cardStatus: 'ACTIVE', ecommerceChip: 'ON' };
const second = { pcid: '2', cardStatus: 'BLOCKED', blockTypes: ['CUSTOMER'], ecommerceChip: 'OFF' };

/** The lender tells of the cards what `answers` say, in turn, or nothing. */
async function open(...answers: (readonly CardInfoDto[] | undefined)[]) {
  const changes = new ProductChanges();
  const recent = new RecentChanges();
  await openScreen(<CardsManagementScreen contractNumber="9" fromCardDetail />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(ProductChangesToken, changes);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(RecentChangesToken, recent);
      locator.registerSingleton(CardContractControllerApi, {
        // Each load uses up one answer. Undefined stands for a load that failed, and it is also
        // what comes once the answers have run out, so a test has to list one for every load.
        getCardsV2: async () => ({ code: 0, data: answers.shift() }),
      } as never);
    },
  });
  // Tells the page that cards have changed, as a finished action would. It runs within `act`, so
  // that the resulting updates are applied before the test looks.
  return { recent, reload: () => act(async () => changes.cards.next()) };
}

test('the card in front stays there when others come or go, and gives way only when it has gone', async () => {
  // The second card starts in front. It stays there when the order is reversed and when a load
  // fails, and the first takes over only when the last answer no longer lists it.
  const { reload } = await open([second, first], [first, second], undefined, [first]);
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
  const ordered = { pcid: '3', cardStatus: 'INACTIVE' };
  // Card 3 is new in the second answer and comes to the front though it is listed last. It stays
  // there when card 2 goes.
  const { reload } = await open([first, second], [first, second, ordered], [first, ordered]);
  for (const _ of ['it comes', 'the old one goes']) {
    await reload();
    screen.getByText(/Your card is on its way/);
  }
});

// Both read Off without a button to press and without an error, although only the first has `OFF`
// as its value.
test.each([
  ['that is blocked', second],
  ['of which the lender says something new', { ...first, ecommerceChip: 'PENDING' }],
])(
  'whoever has a card %s reads how it pays on the internet, and can’t tap there in vain',
  async (_, card) => {
    await open([card]);
    screen.getByText('Off');
    expect(screen.queryByRole('button', { name: /E-commerce payment/ })).toBeNull();
    expect(screen.queryByText(/encountered an error/)).toBeNull();
  },
);

test('cards that could not be had can be asked for again', async () => {
  // The failure offers another try, which meets an empty list: a proper answer with its own text.
  await open(undefined, []);
  await tap(await screen.findByRole('button', { name: 'Try Again' }));
  await screen.findByText('There is no card to display');
});

test('a card that was just changed is shown so, though the lender is slow to tell it', async () => {
  const { recent, reload } = await open([first], [first], [first]);
  // The lender goes on saying `ON` for card 1. The recent change has to be laid over that answer,
  // or the reload would bring back On.
  await act(async () => recent.add('1', { ecommerceChip: 'OFF' }));
  await reload();
  screen.getByText('Off');
});
