/*
 * Joins the sections that `sectionsOf` picks for this customer into a single form, and checks the
 * same sections when it is answered.
 */
import type { Element } from '../Element.ts';
import { elementOf } from '../form.ts';
import type { Step } from '../Journey.ts';
import { sectionsOf } from './sections.ts';

/** Some markets look at the device as well. */
const inSightOfTheDevice = (child: Element): Element => ({
  '@name': 'credolabComponent',
  id: 'deviceScoring',
  eventCode: 'ON_JOURNEY',
  child,
});

export const applicationForm: Step = {
  id: 'applicationForm',
  element(flow) {
    const form = {
      '@name': 'applicationForm',
      id: 'applicationForm',
      components: sectionsOf(flow).map((section) => elementOf(section, flow)),
      isExistingUser: flow.customer.cuid !== undefined,
    };
    // The form itself stays the same; it only moves one level down, as the `child` of the wrapper.
    return flow.customer.application?.asksEverything ? inSightOfTheDevice(form) : form;
  },
  // Complaints of all sections are gathered, not just those of the first that has some.
  check: (flow) => sectionsOf(flow).flatMap(({ check }) => check?.(flow) ?? []),
};
