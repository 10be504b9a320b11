/*
 * Checks what becomes of a consent that arrives while the step is still shown, and of one that
 * arrives after the step has gone. The answer is true in both cases, so the difference in
 * dispatched events comes from the step's presence alone.
 */
import { act } from '@testing-library/react';
import { useState } from 'react';
import { Subject } from 'rxjs';
import { SarvoNavigator } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { LegalConsent } from '../../domain/elements/LegalConsent.ts';
import { LegalConsentForwarder } from './LegalConsentForwarder.tsx';

test.each([
  ['goes on with the consent', false, true, ['changeValue', 'continue']],
  ['leaves a step alone that came meanwhile', true, true, []],
])('the application %s', async (_, hasGoneOn, answer, events) => {
  // Resolved by hand further down, which leaves time to remove the step while the consent is
  // pending.
  const consent = Promise.withResolvers<boolean>();
  vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockReturnValue(consent.promise as never);
  const dispatch = vi.fn();
  const goOn = new Subject<boolean>();
  function Step() {
    const [isOther, setOther] = useState(false);
    useSubscription(goOn, setOther);
    return isOther ? null : <LegalConsentForwarder element={new LegalConsent()} dispatch={dispatch} />;
  }
  await openScreen(
    <JourneyFrame journey={testJourney()}>
      <Step />
    </JourneyFrame>,
  );
  // Must precede the answer: true makes `Step` return null and unmounts the forwarder, false
  // leaves it in place.
  await act(async () => goOn.next(hasGoneOn));
  await act(async () => consent.resolve(answer));
  expect(dispatch.mock.calls.map(([event]) => event.case)).toEqual(events);
});
