/*
 * Tests the product screen from opening to reload, with the real page and gate but a fake
 * back-end. Each test makes a device, opens products on it and fires its two subjects to tell that
 * contracts were refreshed or something changed. The contract comes from a deep link, so the gate
 * skips the wait for a new contract and only the introduction can stand before the page.
 */
import { act, screen } from '@testing-library/react';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { err, ok, type Result } from 'neverthrow';
import { Text } from 'react-native';
import { Subject } from 'rxjs';
import { SarvoNavigator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { ContractRepositoryToken } from '../overview/ContractRepository.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { ProductScreen } from './ProductScreen.tsx';

// Puts back the navigator's own `pushTyped`, which `introduce` replaces on the prototype and thus
// for every navigator.
afterEach(() => void vi.restoreAllMocks());

/**
 * The introduction tests differ in whether this flag is given to the device.
 */
const isIntroduced = { us_58856_vastro_intro: '' };

type Load = () => Promise<Result<string, unknown>>;

/** A device on which products are opened one after the other. */
function device(flags: TestFlags = {}) {
  // Made once per device and registered again at each opening, so what one opening stores is still
  // there at the next. The introduction test depends on this.
  const storage = new ReactiveInMemoryStorageProvider({} as never);
  const refreshed = new Subject<void>();
  const changes = new Subject<void>();
  const open = (product: Product, load: Load = async () => ok('5')) =>
    openScreen(
      <ProductScreen
        product={product}
        contract={{ contractNumber: '7', fromDeepLink: true }}
        title="Product"
        load={load}
        screenName="product"
        changes={changes}
      >
        {(due) => <Text>{`${due} due`}</Text>}
      </ProductScreen>,
      {
        isSecond: true,
        register: (locator) => {
          locator.registerSingleton(KubStorageProvider, storage);
          locator.registerSingleton(ContractRepositoryToken, { refreshed } as never);
          locator.registerSingleton(IFeatureFlagRepository, testFlags(flags).repository);
          recordTracking(locator);
        },
      },
    );
  // Wrapped in `act` so that the reload and its rendering have settled before a test looks at the
  // screen.
  const tell = (news: Subject<void>) => () => act(async () => news.next());
  return { open, refresh: tell(refreshed), change: tell(changes) };
}

test('a product that could not be loaded is there with another try, and stays while it loads anew', async () => {
  // Holds the resolver of the latest load, so a test decides when an answer comes and can look at
  // the page while it is still waiting.
  let answer: (due: Result<string, unknown>) => void = () => {};
  const load = vi.fn<Load>(() => new Promise((resolve) => (answer = resolve)));
  const reply = (due: Result<string, unknown>) => act(async () => answer(due));
  const { open, refresh } = device();
  await open('cash', load);
  await reply(err('failed'));
  await tap(screen.getByText('Thử lại'));
  await reply(ok('5'));
  await refresh();
  // The first load, the retry and the refresh. The third is still unanswered here, so the old
  // content must stand without a progress bar.
  expect(load).toHaveBeenCalledTimes(3);
  expect(screen.queryByRole('progressbar')).toBeNull();
  screen.getByText('5 due');
  await reply(ok('3'));
  screen.getByText('3 due');
  // A reload that fails leaves the last good content, 3, in place and offers no retry.
  await refresh();
  await reply(err('failed'));
  screen.getByText('3 due');
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('a product of which something has changed is read anew', async () => {
  // The first load answers 5 and all later ones 3, so seeing 3 proves that a second load took
  // place.
  const load = vi.fn<Load>().mockResolvedValueOnce(ok('5')).mockResolvedValue(ok('3'));
  const { open, change } = device();
  await open('creditCard', load);
  await change();
  screen.getByText('3 due');
});

/** Customers close the introduction with `hasRead`. */
async function introduce(
  { open }: ReturnType<typeof device>,
  product: Product,
  hasRead: boolean | undefined,
) {
  // Spying again on a method that is already spied on gives the same spy, so without the reset the
  // calls of earlier openings would be counted too.
  const push = vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockReset().mockResolvedValue(hasRead);
  const navigator = await open(product);
  await act(async () => {});
  // The screen is opened as the second on the stack: two entries mean that the product is still
  // there, fewer that it was left.
  return { introductions: push.mock.calls.length, isOpen: navigator.stack.entries.length === 2 };
}

test('an introduction is shown until it is read once; who turns back there leaves the product', async () => {
  const phone = device(isIntroduced);
  // Turning back is not reading, so the next opening shows the introduction again. Only after
  // `true` does the third opening push nothing.
  expect(await introduce(phone, 'vastro', undefined)).toEqual({ introductions: 1, isOpen: false });
  expect(await introduce(phone, 'vastro', true)).toEqual({ introductions: 1, isOpen: true });
  expect(await introduce(phone, 'vastro', true)).toEqual({ introductions: 0, isOpen: true });
});

test('without its flag, or for a product without one, nothing stands before the product', async () => {
  const nothing = { introductions: 0, isOpen: true };
  expect(await introduce(device(), 'vastro', undefined)).toEqual(nothing);
  expect(await introduce(device(isIntroduced), 'cash', undefined)).toEqual(nothing);
});
