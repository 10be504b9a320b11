/*
 * Hands a loan journey and an error guide made from it to the elements below, through two React
 * contexts. Elements get the journey with `useJourney`, which throws outside the frame instead of
 * returning `undefined`. Meanwhile the frame listens to `movedOn` and tells the customer when the
 * journey has advanced unexpectedly.
 */
import { createContext, type ReactNode, use } from 'react';
import { useNavigator } from 'sarvo_core';
import { ErrorGuideContext, showNotice, useSubscription } from 'sarvo_ui';
import type { LoanJourney } from '../application/LoanJourney.ts';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';
import { useRefusalGuide } from './useRefusal.ts';

const JourneyContext = createContext<LoanJourney | undefined>(undefined);

/** For the elements of a form. A step's own screens are opened with the journey. */
export function useJourney(): LoanJourney {
  const journey = use(JourneyContext);
  if (journey === undefined) throw new Error('useJourney is for what a JourneyFrame holds');
  return journey;
}

interface JourneyFrameProps {
  readonly journey: LoanJourney;
  readonly children: ReactNode;
}

/** Stands around the steps of a journey. */
export function JourneyFrame({ journey, children }: JourneyFrameProps) {
  const navigator = useNavigator();
  const guide = useRefusalGuide(journey);
  useSubscription(journey.movedOn, (isSurprise) => {
    const { journeyMovedOn, iUnderstand } = L10nTiroLoanShared;
    // An event with `false` passes without a notice. The notice isn't awaited, so the subscription
    // doesn't wait for the customer.
    if (isSurprise) void showNotice(navigator, { title: journeyMovedOn, button: iUnderstand });
  });
  return (
    <JourneyContext value={journey}>
      <ErrorGuideContext value={guide}>{children}</ErrorGuideContext>
    </JourneyContext>
  );
}
