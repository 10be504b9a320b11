import { type FormElementRenderer, renderer } from 'dynamic_forms/rendering';
import type { Screen } from 'sarvo_core';
import type { CompletedElement } from 'tiro_loan_shared/forms';
import type { StepArguments, StepScreenName } from '../../domain/stepScreens.ts';
import type { LoanStep } from './LoanStep.ts';
import { StepPart } from './StepPart.tsx';
import { StepScreen } from './StepScreen.tsx';

export interface LoanStepParts {
  readonly element: FormElementRenderer;
  readonly screen: StepScreenName;
  readonly Screen: Screen<StepArguments>;
}

/** Makes of a step what the form and the navigator need. */
export const loanStep = <E extends CompletedElement, V extends object>(
  step: LoanStep<E, V>,
): LoanStepParts => ({
  element: renderer(step.rules.Type, ({ element, dispatch }) => (
    <StepPart step={step} element={element} dispatch={dispatch} />
  )),
  screen: step.screen,
  // The part has opened the screen with its own element.
  Screen: ({ element, ...rest }) => <StepScreen step={step} element={element as E} {...rest} />,
});
