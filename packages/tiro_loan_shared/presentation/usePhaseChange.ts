import { useEffect } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { PhaseCheckerCubitToken } from 'sarvo_dynamic_forms/workflow';

/** For screens above the application: it has left the step, and they have to give way. */
export function usePhaseChange(onChange: () => void): void {
  const { di } = useSarvoCore();
  const phases = useOwnBloc(() => di.get(PhaseCheckerCubitToken));
  useEffect(() => phases.initListen(), [phases]);
  useBlocListener(phases, (_, { isPhaseChanged }) => {
    if (isPhaseChanged) onChange();
  });
}
