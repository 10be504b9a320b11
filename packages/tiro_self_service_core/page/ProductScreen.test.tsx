import { act } from '@testing-library/react';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { SarvoNavigator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { afterEach, expect, test, vi } from 'vitest';
import type { Product } from '../products/FinancialCardState.ts';
import { SelfServiceTrackingServiceToken } from '../tracking/SelfServiceTrackingService.ts';
import { ProductScreen } from './ProductScreen.tsx';

afterEach(() => void vi.restoreAllMocks());

/** A device on which products are opened one after the other, and introductions closed with `hasRead`. */
function device(...flags: readonly string[]) {
  const storage = new ReactiveInMemoryStorageProvider({} as never);
  return async (product: Product, hasRead: boolean | undefined) => {
    const push = vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockReset().mockResolvedValue(hasRead);
    const contract = { contractNumber: '7', fromDeepLink: true };
    const navigator = await openScreen(
      <ProductScreen product={product} contract={contract}>
        Product
      </ProductScreen>,
      {
        isSecond: true,
        register: (locator) => {
          locator.registerSingleton(KubStorageProvider, storage);
          locator.registerSingleton(IFeatureFlagRepository, {
            isEnabledCached: (flag: string) => flags.includes(flag),
          } as never);
          locator.registerSingleton(SelfServiceTrackingServiceToken, {
            trackRelCelOnboardingScreenView() {},
          } as never);
        },
      },
    );
    await act(async () => {});
    return { introductions: push.mock.calls.length, isOpen: navigator.stack.entries.length === 2 };
  };
}

test('an introduction is shown until it is read once; who turns back there leaves the product', async () => {
  const open = device('us_58856_vastro_intro');
  expect(await open('vastro', undefined)).toEqual({ introductions: 1, isOpen: false });
  expect(await open('vastro', true)).toEqual({ introductions: 1, isOpen: true });
  expect(await open('vastro', true)).toEqual({ introductions: 0, isOpen: true });
});

test('without its flag, or for a product without one, nothing stands before the product', async () => {
  expect(await device()('vastro', undefined)).toEqual({ introductions: 0, isOpen: true });
  expect(await device('us_58856_vastro_intro')('cash', undefined)).toEqual({
    introductions: 0,
    isOpen: true,
  });
});
