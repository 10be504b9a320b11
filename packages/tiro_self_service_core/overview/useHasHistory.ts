import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { InstallmentOverviewBlocToken } from './InstallmentOverviewBloc.ts';

/** Whether some of the customer's contracts are over. */
export const useHasHistory = (): boolean =>
  useBloc(useDependency(InstallmentOverviewBlocToken), ({ finishedCards }) => finishedCards.length > 0);
