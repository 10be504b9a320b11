import { type CaseOf, record, union } from 'sarvo_bloc';
import type { LoadingState, PendingActionModel } from 'sarvo_shared_core';

export interface PendingActionsState {
  readonly status: LoadingState;
  readonly items: readonly PendingActionModel[];
}

export const initialPendingActionsState: PendingActionsState = record('PendingActionsState', {
  status: 'isInitial',
  items: [],
});

export const PendingActionsEvent = union('PendingActionsEvent', {
  /** `items` are shown as they are; without any the list is loaded. */
  init: (items: readonly PendingActionModel[] = []) => ({ items }),
  load: () => ({}),
  open: (item: PendingActionModel) => ({ item }),
});
export type PendingActionsEvent = CaseOf<typeof PendingActionsEvent>;
