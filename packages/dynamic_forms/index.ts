export { changeOf, FormElementEvent, type ValueChange } from './building/FormElementEvent.ts';
export { JsonFormManager } from './building/FormManager.ts';
export { standardElements } from './elements/standardElements.ts';
export { ValidationFormElement } from './elements/Validation.ts';
export {
  boolean,
  child,
  children,
  type Declaration,
  dateTime,
  dateTimeAs,
  decimal,
  integer,
  listOf,
  oneOf,
  optional,
  optionalChild,
  real,
  settable,
  text,
  withDefault,
} from './model/declarations.ts';
export { element } from './model/element.ts';
export { type ElementClass, FormElement } from './model/FormElement.ts';
export { MutableProperty } from './model/Property.ts';
export { getFormElementIterator } from './model/traverse.ts';
