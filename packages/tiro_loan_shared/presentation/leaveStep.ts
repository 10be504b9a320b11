import { changeOf, type FormElement, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { StepForm } from 'sarvo_dynamic_forms/forms';

const submission = FormElementEvent.continue({ onlyChangedValues: true, stayLoaded: false });

/** Submits the step that an element stands in, or has the back-end go back to the one before it. */
export function leaveStep({ element, dispatch }: ElementProps<FormElement>, isBack = false): void {
  const step = element.getFirstParentOfType(StepForm);
  // Said again before each submission: an earlier way back may have failed.
  if (step?.id) dispatch(FormElementEvent.changeValue(changeOf(step, 'goBackEvent', isBack)));
  if (step?.id || !isBack) dispatch(submission);
}
