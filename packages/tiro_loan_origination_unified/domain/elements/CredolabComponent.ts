import { element, FormElement, optionalChild, text } from 'dynamic_forms';

/** A step in which the lender also gets to know the device. */
export class CredolabComponent extends element('credolabComponent', {
  child: optionalChild(FormElement),
  eventCode: text,
}) {}
