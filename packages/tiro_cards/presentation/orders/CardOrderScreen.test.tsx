/*
 * Runs the order screen of a card against a faked lender and checks what is sent for a plastic and
 * for a virtual card. The helper opens the screen with its dependencies registered, picks an
 * option, agrees to a fee where one is asked for, presses the button and waits for the result
 * screen to be requested. Each test hands in the answers it needs and then looks at the calls. An
 * order that is refused would never get to the result screen, so the wait itself proves that it
 * ended well.
 */
import { act, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken, EndFinders, EndFindersToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { MarketSettings } from 'tiro_config';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { toCard } from '../../infrastructure/toCard.ts';
import { TiroCards } from '../../TiroCards.ts';
import { CardOrderScreen } from './CardOrderScreen.tsx';

// The locale is set once, ahead of the first screen that reads a text.
beforeAll(() => Messages.setLocale('en_VN'));

/** Orders a card in the place of this one. `api` is what the lender answers. */
async function order(isVirtualCard: boolean, choice: number, api: object) {
  // It is handed back to the tests, which count its calls.
  const changeIncentivePrograms = vi.fn(async () => ({ code: 0 }));
  // The card goes through the same mapping as an answer of the lender, so the screen gets a real
  // domain object.
  const card = toCard({ pcid: '12', cardStatus: 'ACTIVE', isVirtualCard });
  const navigator = await openScreen(<CardOrderScreen contractNumber="9" card={card} />, {
    register(locator) {
      locator.registerSingleton(CardContractControllerApi, {
        getDeliveryAddress: async () => ({ code: 0, data: {} }),
        changeIncentivePrograms,
        ...api,
      } as never);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(EndFindersToken, new EndFinders());
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      locator.registerSingleton(MarketSettings, { contact: { hotlines: ['1900'] } } as never);
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => ({ phoneNumber: '0900000003' }),
      } as never);
      recordTracking(locator);
      new TiroCards({} as never).registerDependencies(locator);
    },
  });
  // The one-time code is entered elsewhere.
  vi.spyOn(navigator, 'pushTyped').mockResolvedValue('proof');
  // The replacement is only recorded, so the result screen never opens and needs no dependencies
  // here.
  const result = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  // The options stand in the order later, now: choice 0 keeps the old card until activation,
  // choice 1 ends it at once.
  const option = screen.getAllByRole('radio')[choice];
  if (option) await tap(option);
  // A virtual card shows no checkbox, so its absence is no error. For a plastic one the button
  // does nothing until this is tapped.
  const agreement = screen.queryByTestId('__agreeToFee__');
  if (agreement) await tap(agreement);
  await tap(screen.getByTestId('__orderCardButton__'));
  await act(() => vi.waitFor(() => expect(result).toHaveBeenCalled()));
  return { changeIncentivePrograms };
}

test.each([
  ['plastic', false, 0, { cancelOriginalCard: false, suppressFee: false }],
  ['plastic', false, 1, { cancelOriginalCard: true, suppressFee: false }],
  ['virtual', true, 0, { cancelOriginalCard: false, suppressFee: true }],
  ['virtual', true, 1, { cancelOriginalCard: true, suppressFee: true }],
])(
  'who replaces a %s card pays for plastic alone, and the old card ends when they say',
  async (_, isVirtualCard, choice, expected) => {
    const replaceCard = vi.fn(async () => ({ code: 0, data: {} }));
    const { changeIncentivePrograms } = await order(isVirtualCard, choice, { replaceCard });
    const body = { ...expected, signedToken: 'proof', recipient: '0900000003', type: 'CardReplacement' };
    // The proof that the code entry answered with has to come back as the signed token, and the
    // phone number of the current user as the recipient.
    expect(replaceCard).toHaveBeenCalledWith({ contractNumber: '9', pcid: '12', body });
    expect(changeIncentivePrograms).toHaveBeenCalledTimes(isVirtualCard ? 1 : 0);
  },
);

test('rewards follow from a virtual card to plastic though the answer to the order got lost', async () => {
  const { changeIncentivePrograms } = await order(true, 0, {
    replaceCard: async () => ({ code: 500 }),
    getCardsV2: async () => ({ code: 0, data: [{ pcid: '12', cardStatus: 'ACTIVE', isVirtualCard: true }] }),
  });
  // The order was answered with 500, and still the incentives must change, exactly once.
  expect(changeIncentivePrograms).toHaveBeenCalledExactlyOnceWith({ contractNumber: '9', body: {} });
});
