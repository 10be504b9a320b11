/*
 * Opens the result screen of a virtual card with a lender who never answers, and checks that the
 * customer is kept waiting for three seconds at most. A faked clock stands in for the wait, so the
 * test sees the screen both before and after it.
 */
import { act, screen } from '@testing-library/react';
import { SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { MarketSettings } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsVccActivationResultScreen } from './CardsVccActivationResultScreen.tsx';

// The spy sits on the prototype that navigators share, and the clock is global, so both would
// reach into later tests.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('who has activated a card soon reads so, though the lender doesn’t say where it can be used', async () => {
  await Messages.setLocale('en_VN');
  // CardReady asks the lender only if the screen for the call exists; otherwise there would be
  // nothing to wait for.
  vi.spyOn(SarvoNavigator.prototype, 'hasScreen').mockReturnValue(true);
  // Comes before the screen opens, so that the wait starts on the faked clock.
  vi.useFakeTimers();
  await openScreen(<CardsVccActivationResultScreen contractNumber="9" card={toCard({ pcid: '12' })} />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(MarketSettings, { contact: { hotlines: ['1900'] } } as never);
      locator.registerSingleton(
        IFeatureFlagRepository,
        testFlags({ f_60343_cir17_entry_points: undefined }).repository,
      );
      // This promise never settles: only the time limit can end the loading.
      locator.registerSingleton(CardContractControllerApi, {
        retrieveKycLimitations: () => new Promise(() => {}),
      } as never);
    },
  });
  // While it loads, CardReadyView shows no steps at all.
  expect(screen.queryByTestId('__goHomeButton__')).toBeNull();
  // As long as the patience in CardReady. Without an answer the card doesn't count as limited, so
  // going home is the one step left.
  await act(() => vi.advanceTimersByTimeAsync(3000));
  screen.getByText('Your Credit Card is now Active!');
  screen.getByText(/^Report to our hotline 1900 immediately/);
  screen.getByTestId('__goHomeButton__');
});
