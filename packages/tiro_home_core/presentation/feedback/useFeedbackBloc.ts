/*
 * Gives a component its own feedback bloc. Only with a journey id is the init event queued; the
 * general form passes none and starts without it.
 */
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { FeedbackBloc, FeedbackEvent } from '../../application/feedback/FeedbackBloc.ts';
import { feedbackServices } from '../../infrastructure/feedbackServices.ts';

export function useFeedbackBloc(journeyId?: string): FeedbackBloc {
  const { di } = useSarvoCore();
  return useOwnBloc(() => {
    const bloc = new FeedbackBloc(feedbackServices(di), journeyId);
    if (journeyId) bloc.add(FeedbackEvent.init());
    return bloc;
  });
}
