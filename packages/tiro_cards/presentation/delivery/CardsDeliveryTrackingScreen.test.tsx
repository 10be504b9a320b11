/*
 * Renders the delivery page with a stubbed API and checks that its contact button opens the
 * contact page, once and without arguments.
 */
import { screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { Screens } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsDeliveryTrackingScreen } from './CardsDeliveryTrackingScreen.tsx';

test('whose lender has no chat reads so, and gets to the other ways to reach him', async () => {
  // The button is found by its English text, so the locale has to be set before the page renders.
  Messages.setLocale('en_VN');
  const navigator = await openScreen(<CardsDeliveryTrackingScreen contractNumber="9" card={toCard({})} />, {
    register(di) {
      recordTracking(di);
      // Empty data gives no delivery status, so the page shows its short notice with the contact
      // button.
      di.registerSingleton(CardContractControllerApi, {
        retrieveDeliveryTrackingDetails: async () => ({ code: 0, data: {} }),
      } as never);
    },
  });
  // Stubbed so that the tap is recorded without opening a real page.
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(await screen.findByRole('button', { name: 'Contact customer service' }));
  expect(opened).toHaveBeenCalledExactlyOnceWith(Screens.ContactUsScreen);
});
