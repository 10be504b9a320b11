import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';

interface Section extends Pick<Step, 'check'> {
  readonly element: (flow: Flow) => Exclude<Step['element'], (flow: Flow) => unknown>;
}

/** What the customer tells of himself, each part in a file of its own. */
const sections: readonly Section[] = [];

export const applicationForm: Step = {
  id: 'applicationForm',
  element: (flow) => ({
    '@name': 'applicationForm',
    id: 'applicationForm',
    components: sections.map(({ element }) => element(flow)),
    isExistingUser: flow.customer.cuid !== undefined,
  }),
  check: (flow) => sections.flatMap(({ check }) => check?.(flow) ?? []),
};
