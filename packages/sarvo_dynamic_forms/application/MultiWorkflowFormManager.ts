import { JsonFormManager } from 'dynamic_forms';
import { MultiWorkFlowForm } from '../domain/elements/MultiWorkFlowForm.ts';
import type { StepForm } from '../domain/elements/StepForm.ts';

/** The form of a workflow: which of its steps is current, and the way back to the one before. */
export class MultiWorkflowFormManager extends JsonFormManager {
  /** Under which the workflow goes on. */
  getFormId(): string {
    const id = this.#mainForm()?.id;
    if (id === undefined) throw new Error('Form id is not defined');
    return id;
  }

  getCurrentStep(): StepForm | undefined {
    return this.#mainForm()?.currentStep;
  }

  /** Whether the step names one before it. If so, that one is current now. */
  goPrev(): boolean {
    const previous = this.getCurrentStep()?.backStepId;
    if (!previous) return false;
    this.changeValue({ elementId: this.getFormId(), propertyName: 'currentFormId', value: previous });
    return true;
  }

  #mainForm(): MultiWorkFlowForm | undefined {
    return [...this.formElementMap.values()].findLast((element) => element instanceof MultiWorkFlowForm);
  }
}
