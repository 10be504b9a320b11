import { boolean, children, element, settable, text } from 'dynamic_forms';
import { StepForm } from './StepForm.ts';

/** The steps of a workflow, one of which is current. */
export class MultiWorkFlowForm extends element('multiWorkFlowForm', {
  currentFormId: settable(text),
  flowName: text,
  isNewJourney: boolean,
  stepForms: children(StepForm),
}) {
  get currentStep(): StepForm | undefined {
    return this.stepForms.find(({ id }) => id === this.currentFormId) ?? this.stepForms[0];
  }
}
