import { useEffect, useRef } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useDependency, useEntry, useNavigator } from 'sarvo_core';
import { IAppFeedback } from 'tiro_domain';
import type { MainBloc } from '../../application/main/MainBloc.ts';

/** A customer who put off to rate a journey is asked again at an occasion like this. */
export function useFeedbackOffer(bloc: MainBloc): void {
  const feedback = useDependency(IAppFeedback);
  const { stack } = useNavigator();
  const { entry } = useEntry();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const offerTo = async (userId: string) => {
    const journeyId = await feedback.getJourneyToComplete();
    const isStillThere = !bloc.isClosed && bloc.state.userId === userId;
    if (!journeyId || !isStillThere) return;
    timer.current = setTimeout(() => {
      // Nobody is asked in the midst of something else.
      if (stack.top === entry) feedback.showFeedback(journeyId);
    }, 1000);
  };
  useBlocListener(bloc, (previous, { userId }) => {
    if (userId !== previous.userId && userId !== '') void offerTo(userId);
  });
}
