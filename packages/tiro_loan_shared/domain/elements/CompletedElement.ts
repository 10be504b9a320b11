import { boolean, element, FormElement, optionalChild, settable } from 'dynamic_forms';

/** A part of the application that the customer completes: the base of the elements of such steps. */
export class CompletedElement extends element('', {
  component: optionalChild(FormElement),
  isCompleted: settable(boolean),
}) {}
