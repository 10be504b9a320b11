import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { sectionsOf } from './sections.ts';

export const applicationForm: Step = {
  id: 'applicationForm',
  element: (flow) => ({
    '@name': 'applicationForm',
    id: 'applicationForm',
    components: sectionsOf(flow).map((section) => elementOf(section, flow)),
    isExistingUser: flow.customer.cuid !== undefined,
  }),
  check: (flow) => sectionsOf(flow).flatMap(({ check }) => check?.(flow) ?? []),
};
