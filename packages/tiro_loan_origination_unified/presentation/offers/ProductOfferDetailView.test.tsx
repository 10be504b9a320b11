/*
 * Opens the offer step in a test journey, types two amounts in a row and looks at what the form
 * and the analytics received. The form has to hold the last amount at once, the analytics get a
 * single event after the pause.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, IFeatureFlagRepository } from 'sarvo_shared_core';
import { recordingEvents, testFlags } from 'sarvo_shared_core/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { IDeviceScoring } from 'tiro_domain';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { ProductOfferDetailCash } from '../../domain/offers/ProductOffer.ts';
import { ProductOfferDetailView } from './ProductOfferDetailView.tsx';

// Runs after a failed test too, so that the fake clock does not reach the next one.
afterEach(() => void vi.useRealTimers());

test('analytics hear once of an amount that is typed, though others are passed on the way', async () => {
  // Both typed amounts, 7,000,000 and 70,000,000, lie between these limits.
  const offer = { amount: 20_000_000, minAmount: 5_000_000, maxAmount: 100_000_000 };
  const journey = testJourney({
    types: [ProductOfferDetailCash],
    child: { '@name': 'productOfferDetailCash', id: 'offer', rtdmProductType: 'cashLoan', ...offer },
  });
  // The same element that the view changes, so the amount can be read from it directly.
  const element = journey.forms.formElementMap.get('offer') as ProductOfferDetailCash;
  const { events, sent } = recordingEvents();
  await openScreen(
    <JourneyFrame journey={journey}>
      <ProductOfferDetailView element={element} dispatch={() => {}} />
    </JourneyFrame>,
    {
      register: (locator: ServiceLocator) => {
        locator.registerSingleton(EventTrackingService, events);
        locator.registerSingleton(IDeviceScoring, { look: async () => {} });
        const flags = testFlags({ f_67134_calculator_amount_hide_buttons: undefined });
        locator.registerSingleton(IFeatureFlagRepository, flags.repository);
      },
    },
  );
  // Faked only once the screen is open; the debounce starts with the changes below and so runs on
  // this clock.
  vi.useFakeTimers();
  const field = screen.getByRole('textbox');
  for (const value of ['7000000', '70000000'])
    await act(async () => void fireEvent.change(field, { target: { value } }));
  expect(element.amount).toBe(70_000_000);
  // Exactly the wait of the view's debouncer, counted from the last change.
  await act(() => vi.advanceTimersByTimeAsync(1500));
  expect(sent.filter(({ properties }) => JSON.stringify(properties).includes('loan_amount'))).toHaveLength(1);
});
