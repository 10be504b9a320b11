import { useEffect } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { IAppFeedback } from 'tiro_config';
import type { MainBloc } from '../../application/main/MainBloc.ts';

/** A customer who put off to rate a journey is asked again at an occasion like this. */
export function useFeedbackOffer(bloc: MainBloc): void {
  const feedback = useDependency(IAppFeedback);
  const userId = useBloc(bloc, (state) => state.userId);
  useEffect(() => {
    if (userId === '') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    void feedback.getJourneyToComplete().then((journeyId) => {
      if (journeyId && !isGone) timer = setTimeout(() => feedback.showFeedback(journeyId), 1000);
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [feedback, userId]);
}
