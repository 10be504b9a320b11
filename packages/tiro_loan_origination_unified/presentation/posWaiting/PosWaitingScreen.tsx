import { useEntry } from 'sarvo_core';
import { JourneyFrame, usePhaseChange } from 'tiro_loan_shared/forms';
import type { PosWaitingArguments } from '../../domain/LoanScreens.ts';
import { PosWaitingView } from './PosWaitingView.tsx';

/** The same step on a screen of its own, until the journey has left it. */
export function PosWaitingScreen({ journey, ...step }: PosWaitingArguments) {
  const { close } = useEntry();
  usePhaseChange(journey, () => close());
  return (
    <JourneyFrame journey={journey}>
      <PosWaitingView {...step} />
    </JourneyFrame>
  );
}
