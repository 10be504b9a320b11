export { buildForm, ExpressionBuilderException, type FormData } from './building/buildForm.ts';
export {
  changeOf,
  FormElementEvent,
  type FormEventDispatcher,
  type ValueChange,
} from './building/FormElementEvent.ts';
export { FormManager, JsonFormManager, ParsedFormManager } from './building/FormManager.ts';
export { standardElements } from './elements/standardElements.ts';
export { Validation, ValidationFormElement } from './elements/Validation.ts';
export {
  boolean,
  child,
  children,
  content,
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
export { MutableProperty, type Property } from './model/Property.ts';
export { getFormElementIterator } from './model/traverse.ts';
export { type FormLog, MissingElementNameException, MissingParserException } from './parsing/parseForm.ts';
