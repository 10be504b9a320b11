/*
 * Gives the tests an element type that covers the kinds of properties, and a helper that loads a
 * JSON definition of it. The helper keeps one manager for its lifetime, so later loads act on the
 * form of earlier ones.
 */
import {
  boolean,
  children,
  dateTime,
  dateTimeAs,
  decimal,
  element,
  FormElement,
  integer,
  JsonFormManager,
  listOf,
  oneOf,
  optional,
  optionalChild,
  real,
  settable,
  standardElements,
  text,
} from './index.ts';

/** An element with a property of every type. */
export class Sample extends element('sample', {
  value: settable(optional(integer)),
  text: settable(text),
  note: settable(optional(text)),
  isDone: settable(boolean),
  count: integer,
  rate: real,
  amount: decimal,
  since: dateTime,
  birthday: settable(optional(dateTimeAs('dd/MM/yyyy'))),
  gender: oneOf('Gender', ['male', 'female']),
  documents: settable(listOf('DocumentType', ['bill', 'contract'])),
  child: optionalChild(FormElement),
  items: children(FormElement),
}) {}

export const sampleTypes = [Sample, ...standardElements];

/** The form of the definition, with what it had to say about it. */
export function loadSample(definition: object | string) {
  // The same array is handed out below, so warnings of later loads show up in it too.
  const warnings: string[] = [];
  const manager = new JsonFormManager({ w: (message) => void warnings.push(message) });
  // A string is passed on as it stands, which keeps spellings such as 5.0 and allows broken input.
  const load = (content: object | string) =>
    manager.init(typeof content === 'string' ? content : JSON.stringify(content), sampleTypes);
  load(definition);
  // Asks the manager anew each time, so it follows later loads. The cast checks nothing: the
  // element may be of another type.
  const find = (id: string) => manager.formElementMap.get(id) as Sample;
  return { manager, warnings, load, find };
}
