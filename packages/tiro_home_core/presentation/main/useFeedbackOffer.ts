import { useEffect, useRef } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { IAppFeedback } from 'tiro_config';
import type { MainBloc } from '../../application/main/MainBloc.ts';

/** A customer who put off to rate a journey is asked again at an occasion like this. */
export function useFeedbackOffer(bloc: MainBloc): void {
  const feedback = useDependency(IAppFeedback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const offerTo = async (userId: string) => {
    const journeyId = await feedback.getJourneyToComplete();
    const isStillThere = !bloc.isClosed && bloc.state.userId === userId;
    if (journeyId && isStillThere) timer.current = setTimeout(() => feedback.showFeedback(journeyId), 1000);
  };
  useBlocListener(bloc, (previous, { userId }) => {
    if (userId !== previous.userId && userId !== '') void offerTo(userId);
  });
}
