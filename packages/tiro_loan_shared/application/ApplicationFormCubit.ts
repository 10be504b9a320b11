import { Cubit, record } from 'sarvo_bloc';
import type { CompletedElement } from '../domain/elements/CompletedElement.ts';

interface ApplicationFormState {
  /** What was missing when the customer came, by identifiers. The form itself may be a newer one by now. */
  readonly steps: readonly string[];
  /** Past the last step, the customer sees the summary. */
  readonly position: number;
  /** The customer went back from the first step. */
  readonly isLeft: boolean;
}

/** Leads the customer through what is missing in the application, one step after the other. */
export class ApplicationFormCubit extends Cubit<ApplicationFormState> {
  constructor(sections: readonly CompletedElement[]) {
    const missing = sections.filter(({ isCompleted }) => !isCompleted);
    const steps = missing.flatMap(({ id }) => id ?? []);
    super(record<ApplicationFormState>('ApplicationFormState', { steps, position: 0, isLeft: false }));
  }

  processNextStep(isForward: boolean): void {
    const { position } = this.state;
    const isLeft = !isForward && position === 0;
    const next = isLeft ? { steps: [], isLeft } : { position: position + (isForward ? 1 : -1) };
    this.patch(next);
  }
}
