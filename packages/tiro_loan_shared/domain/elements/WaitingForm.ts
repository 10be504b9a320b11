import { boolean, element, integer, oneOf, optional, settable, text, withDefault } from 'dynamic_forms';

const yes = withDefault(boolean, true);

/** A step about which the back-end wants to be asked again. */
export class UpdateableBase extends element('updateableBase', {
  /** Tells the back-end that it is asked. */
  update: settable(boolean),
  updateEnabled: yes,
  updateIntervalSecs: integer,
}) {}

export const waitingTypes = ['basic', 'manualDeduplication', 'posSelection'] as const;
export type WaitingType = (typeof waitingTypes)[number];

/** The lender has something to do, and the customer waits. */
export class WaitingForm extends element(
  'waitingForm',
  {
    expectedWaitingTimeSeconds: optional(integer),
    waitingActive: yes,
    waitingType: oneOf('WaitingType', waitingTypes),
  },
  UpdateableBase,
) {}

/** A wait whose texts come from the back-end. */
export class DemoWaitingForm extends element(
  'demoWaitingForm',
  { text: optional(text), title: text, waitingActive: yes },
  UpdateableBase,
) {}
