/*
 * Turns a flow into the form that the app draws: `formOf` builds the common frame and puts the
 * current step's own element in it as `child`. `elementOf` is also used for sections and profiles,
 * so it asks for no more than an `element`.
 */
import type { Element } from './Element.ts';
import { flag, oneOf, text } from './Field.ts';
import type { Flow } from './Flow.ts';
import { errorTypes, type Step } from './Journey.ts';

/** The app sets it to leave the step backwards. */
export const goBackEvent = flag();

export const elementOf = ({ element }: Pick<Step, 'element'>, flow: Flow): Element =>
  typeof element === 'function' ? element(flow) : element;

/** The current step in the frame that all have. */
export function formOf(flow: Flow): Element {
  const { journey, step, initData } = flow;
  // The step `approved` becomes `approvedStep`, and a "validation" message there gets the id
  // `approvedStep_validation`.
  const stepId = `${step.id}Step`;
  return {
    '@name': 'multiWorkFlowForm',
    id: journey.name.replaceAll('-', '_'),
    flowName: journey.name,
    currentFormId: text(stepId),
    stepForms: [
      {
        '@name': 'stepForm',
        id: stepId,
        trackingKey: step.id,
        completed: flag(),
        goBackEvent,
        loanType: text(initData.productType),
        errors: (step.errors?.(flow) ?? []).map((type) => ({
          '@name': 'errorMessage',
          id: `${stepId}_${type}`,
          type: oneOf('ErrorMessageType', errorTypes, type),
        })),
        child: elementOf(step, flow),
      },
    ],
  };
}
