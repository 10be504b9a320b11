import { useSubscription } from 'sarvo_ui';
import type { LoanJourney } from '../application/LoanJourney.ts';

/** For screens above a journey's own: the workflow has left their step, and they have to give way. */
export const usePhaseChange = ({ movedOn }: LoanJourney, onChange: () => void): void =>
  useSubscription(movedOn, onChange);
