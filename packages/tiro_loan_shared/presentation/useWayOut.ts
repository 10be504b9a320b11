import { useEntry, useSarvoCore } from 'sarvo_core';
import type { LoanJourney } from '../application/LoanJourney.ts';
import { OpenJourneysToken } from '../application/OpenJourneys.ts';

/** For a journey's screen: leads home, or back to another journey that was left open below. */
export function useWayOut(journey: LoanJourney): () => void {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  return () => {
    if (di.get(OpenJourneysToken).isOnly(journey)) void navigator.toMainScreen();
    else close();
  };
}
