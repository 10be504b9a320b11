import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { contactReference } from './contactReference.ts';

/** What the customer tells of himself, each part in a file of its own. */
const sections: readonly Pick<Step, 'element' | 'check'>[] = [contactReference];

export const applicationForm: Step = {
  id: 'applicationForm',
  element: (flow) => ({
    '@name': 'applicationForm',
    id: 'applicationForm',
    components: sections.map((section) => elementOf(section, flow)),
    isExistingUser: flow.customer.cuid !== undefined,
  }),
  check: (flow) => sections.flatMap(({ check }) => check?.(flow) ?? []),
};
