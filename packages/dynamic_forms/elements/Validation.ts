import { boolean, children, text, withDefault } from '../model/declarations.ts';
import { element } from '../model/element.ts';

/** A rule of the form: mostly both are expressions. */
export class Validation extends element('validation', {
  message: text,
  isValid: withDefault(boolean, true),
}) {}

/** The base of elements that carry rules. */
export class ValidationFormElement extends element('', { validations: children(Validation) }) {}
