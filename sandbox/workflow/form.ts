import type { Element } from './Element.ts';
import { flag, text } from './Field.ts';
import type { Flow } from './Flow.ts';
import type { Step } from './Journey.ts';

/** The app sets it to leave the step backwards. */
export const goBackEvent = flag();

export const elementOf = ({ element }: Pick<Step, 'element'>, flow: Flow): Element =>
  typeof element === 'function' ? element(flow) : element;

/** The current step in the frame that all have. */
export function formOf(flow: Flow): Element {
  const { journey, step, initData } = flow;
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
        child: elementOf(step, flow),
      },
    ],
  };
}
