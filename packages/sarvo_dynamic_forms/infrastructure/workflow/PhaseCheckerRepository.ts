import { Subject } from 'rxjs';
import type { IPhaseCheckerRepository } from '../../domain/workflow/IPhaseCheckerRepository.ts';

export class PhaseCheckerRepository implements IPhaseCheckerRepository {
  readonly reinitPhaseStream = new Subject<boolean>();
  readonly unauthorizedCallStream = new Subject<boolean>();

  shouldReinitPhase(shouldReinit: boolean): void {
    this.reinitPhaseStream.next(shouldReinit);
  }

  triedUnauthorizedCall(): void {
    this.unauthorizedCallStream.next(true);
  }
}
