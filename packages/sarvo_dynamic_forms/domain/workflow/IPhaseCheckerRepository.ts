import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

/** Tells running journeys that they can't go on as they are. Nothing is replayed. */
export interface IPhaseCheckerRepository {
  /** True when the workflow is in another phase than the app and must start anew, false once it does. */
  readonly reinitPhaseStream: Observable<boolean>;
  /** Somebody without an account tried to submit a step. */
  readonly unauthorizedCallStream: Observable<boolean>;
  shouldReinitPhase(shouldReinit: boolean): void;
  triedUnauthorizedCall(): void;
}
export const IPhaseCheckerRepository = token<IPhaseCheckerRepository>('IPhaseCheckerRepository');
