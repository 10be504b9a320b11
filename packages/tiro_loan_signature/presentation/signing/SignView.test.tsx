/*
 * Mounts SignView four times in a row, as a form does that keeps returning to the same step, and
 * checks where the last time ends. The stubbed navigator records the screens and answers for them,
 * while the JourneyFrame stays mounted around the changing step.
 */
import { act } from '@testing-library/react';
import { useState } from 'react';
import { Subject } from 'rxjs';
import { type PackageScreen, SarvoNavigator } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { LoanSignatureSign } from '../../domain/signing/signingElements.ts';
import { SignView } from './SignView.tsx';

test('a step to sign in that comes back again and again is not submitted without the customer', async () => {
  const opened: string[] = [];
  // A screen that is not in the map answers undefined, so nobody agrees to go on from the loop
  // error screen.
  const answers = new Map([
    ['PosCheckScreen', true],
    ['EContractScreen', false],
  ]);
  const pushTyped = async ({ screen }: PackageScreen) => {
    opened.push(screen);
    return answers.get(screen);
  };
  vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockImplementation(pushTyped as never);
  const dispatch = vi.fn();
  const steps = new Subject<number>();
  function Steps() {
    const [step, setStep] = useState(0);
    useSubscription(steps, setStep);
    // A new key makes React drop the old view and mount a fresh one.
    return <SignView key={step} element={new LoanSignatureSign()} dispatch={dispatch} />;
  }
  await openScreen(
    <JourneyFrame journey={testJourney()}>
      <Steps />
    </JourneyFrame>,
  );
  for (const step of [1, 2, 3]) await act(async () => steps.next(step));
  // The first mount and steps 1 and 2 dispatch once each; step 3 meets the limit and dispatches
  // nothing.
  expect(dispatch).toHaveBeenCalledTimes(3);
  expect(opened.slice(-2)).toEqual(['EContractScreen', 'EServiceLoopErrorScreen']);
});
