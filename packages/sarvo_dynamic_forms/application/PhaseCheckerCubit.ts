/*
 * Turns a stream of booleans into a state that starts as false and becomes true at the first true
 * value; a later false changes nothing. Nothing is heard before `initListen`, and `close` ends the
 * listening.
 */
import type { Subscription } from 'rxjs';
import { Cubit, record } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { IPhaseCheckerRepository } from '../domain/workflow/IPhaseCheckerRepository.ts';

export interface PhaseCheckerState {
  readonly isPhaseChanged: boolean;
}

const PhaseCheckerState = (isPhaseChanged: boolean): PhaseCheckerState =>
  record('PhaseCheckerState', { isPhaseChanged });

/** Tells a step's own screens when the workflow has left the step, so that they give way. */
export class PhaseCheckerCubit extends Cubit<PhaseCheckerState> {
  readonly #phases: Pick<IPhaseCheckerRepository, 'reinitPhaseStream'>;
  #subscription?: Subscription;

  constructor(phases: Pick<IPhaseCheckerRepository, 'reinitPhaseStream'>) {
    super(PhaseCheckerState(false));
    this.#phases = phases;
  }

  initListen(): void {
    // `??=` keeps it at one subscription, however often this is called.
    this.#subscription ??= this.#phases.reinitPhaseStream.subscribe((isChanged) => {
      if (isChanged) this.emit(PhaseCheckerState(true));
    });
  }

  override close(): void {
    // Unsubscribed first, so that the stream can't make a closed cubit emit.
    this.#subscription?.unsubscribe();
    super.close();
  }
}
export const PhaseCheckerCubitToken = token<PhaseCheckerCubit>('PhaseCheckerCubit');
