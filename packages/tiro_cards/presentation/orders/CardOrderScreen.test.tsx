import { act, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { MarketSettings } from 'tiro_config';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardOrderScreen } from './CardOrderScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

test.each([
  ['plastic', false, 0, { cancelOriginalCard: false, suppressFee: false }],
  ['plastic', false, 1, { cancelOriginalCard: true, suppressFee: false }],
  ['virtual', true, 0, { cancelOriginalCard: false, suppressFee: true }],
  ['virtual', true, 1, { cancelOriginalCard: true, suppressFee: true }],
])(
  'who replaces a %s card pays for plastic alone, and the old card ends when they say',
  async (_, isVirtualCard, choice, expected) => {
    const replaceCard = vi.fn(async () => ({ code: 0, data: {} }));
    const navigator = await openScreen(
      <CardOrderScreen
        contractNumber="9"
        card={{ ...toCard({ pcid: '12', cardStatus: 'ACTIVE' }), isVirtualCard }}
      />,
      {
        register(locator) {
          locator.registerSingleton(CardContractControllerApi, {
            replaceCard,
            getDeliveryAddress: async () => ({ code: 0, data: {} }),
            changeIncentivePrograms: async () => ({ code: 0 }),
          } as never);
          locator.registerSingleton(BegunStoreToken, testBegunStore());
          locator.registerSingleton(ProductChangesToken, new ProductChanges());
          locator.registerSingleton(MarketSettings, { contact: { hotlines: ['1900'] } } as never);
          locator.registerSingleton(ICurrentUserRepository, {
            getCurrentUser: async () => ({ phoneNumber: '0900000003' }),
          } as never);
          recordTracking(locator);
        },
      },
    );
    // The one-time code is entered elsewhere.
    vi.spyOn(navigator, 'pushTyped').mockResolvedValue('proof');
    vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
    const option = screen.getAllByRole('radio')[choice];
    if (option) await tap(option);
    const agreement = screen.queryByTestId('__agreeToFee__');
    if (agreement) await tap(agreement);
    await tap(screen.getByTestId('__orderCardButton__'));
    await act(() => vi.waitFor(() => expect(replaceCard).toHaveBeenCalled()));
    const body = { ...expected, signedToken: 'proof', recipient: '0900000003', type: 'CardReplacement' };
    expect(replaceCard).toHaveBeenCalledWith({ contractNumber: '9', pcid: '12', body });
  },
);
