/*
 * Checks that the continue button of the account verification has the device looked at before the
 * form is told to go on.
 */
import { screen } from '@testing-library/react';
import type { ServiceLocator } from 'sarvo_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IDeviceScoring } from 'tiro_domain';
import { AccountVerification, JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test } from 'vitest';
import { ScoredVerificationView } from './ScoredVerificationView.tsx';

test('the device is looked at before the application goes on', async () => {
  // Takes both the event codes given to the scoring and the names of dispatched events, so a
  // single comparison proves their order.
  const calls: string[] = [];
  const dispatch = ({ case: name }: { readonly case: string }) => void calls.push(name);
  const step = <ScoredVerificationView element={new AccountVerification()} dispatch={dispatch} />;
  await openScreen(<JourneyFrame journey={testJourney()}>{step}</JourneyFrame>, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(IDeviceScoring, {
        look: async (eventCode) => void calls.push(eventCode),
      });
    },
  });
  // The button is found by its Vietnamese label.
  await tap(screen.getByText('Tiếp tục'));
  expect(calls).toEqual(['0BOD', 'continue']);
});
