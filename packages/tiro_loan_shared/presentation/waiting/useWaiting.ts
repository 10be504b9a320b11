import { useEffect } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc } from 'sarvo_core';
import { LoadingCubit, type LoadingState } from '../../application/LoadingCubit.ts';
import type { UpdateableBase } from '../../domain/elements/WaitingForm.ts';
import { useJourney } from '../JourneyFrame.tsx';

/** Has the back-end asked about the element until the wait is over; then it calls back. Without one, nobody is asked. */
export function useWaiting(element: UpdateableBase | undefined, onOver: () => void): LoadingState {
  const journey = useJourney();
  const loading = useOwnBloc(() => new LoadingCubit(journey));
  // The form's next step may stand in the same screen.
  useEffect(() => element && loading.watch(element), [loading, element]);
  useBlocListener(loading, (previous, { news }) => {
    if (news.isOver && !previous.news.isOver) onOver();
  });
  return useBloc(loading);
}
