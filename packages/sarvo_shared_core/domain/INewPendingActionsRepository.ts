import type { Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { PendingActionModel, PendingActionsFailure } from './PendingAction.ts';

export interface INewPendingActionsRepository {
  /** The actions that a screen asks to open. Nothing is replayed. */
  readonly opening: Observable<PendingActionModel>;
  load(): Promise<Result<readonly PendingActionModel[], PendingActionsFailure>>;
  /** Opens an action as the link that stands for it. */
  open(action: PendingActionModel): void;
}
export const INewPendingActionsRepository = token<INewPendingActionsRepository>(
  'INewPendingActionsRepository',
);
