import { type JsonObject, type JsonValue, NumberToken } from 'sarvo_http/json';
import { type Answer, Field } from './Field.ts';

/** Computed by the app: `{ expression: '@income.value > 3000000' }`. */
interface Expression {
  readonly expression: string;
}

type Single = null | Answer | NumberToken | Field | Expression | Element;

/** A part of a form, as the app's parser reads it. */
export interface Element {
  readonly '@name': string;
  /** An identifier, unique in the form. Needed where the element has fields. */
  readonly id?: string;
  readonly [property: string]: Single | readonly Single[] | undefined;
}

const isElement = (value: unknown): value is Element =>
  typeof value === 'object' && value !== null && '@name' in value;

export function* elementsIn(element: Element): Generator<Element> {
  yield element;
  for (const child of Object.values(element).flat()) if (isElement(child)) yield* elementsIn(child);
}

/** A form's fields by the names that the app calls them: "income.value". */
export function fieldsIn(form: Element): ReadonlyMap<string, Field> {
  const fields = new Map<string, Field>();
  for (const element of elementsIn(form)) {
    for (const [property, value] of Object.entries(element)) {
      if (!(value instanceof Field)) continue;
      if (!element.id) throw new Error(`${element['@name']} has fields, so it needs an id`);
      fields.set(`${element.id}.${property}`, value);
    }
  }
  return fields;
}

type AnswerTo = (field: Field) => Answer | null;

function write(value: unknown, answerTo: AnswerTo): JsonValue {
  if (value instanceof Field) return write(answerTo(value), answerTo);
  if (Array.isArray(value)) return value.map((it) => write(it, answerTo));
  if (typeof value !== 'object' || value === null || value instanceof NumberToken) return value as JsonValue;
  return Object.fromEntries(Object.entries(value).map(([key, it]) => [key, write(it, answerTo)]));
}

export const writeForm = (form: Element, answerTo: AnswerTo) => write(form, answerTo) as JsonObject;

/** Each element that has an id, without those within it. */
export const writeElements = (form: Element, answerTo: AnswerTo): readonly JsonObject[] =>
  [...elementsIn(form)]
    .filter(({ id }) => id)
    .map((element) => Object.entries(element).filter(([, value]) => ![value].flat().some(isElement)))
    .map((properties) => write(Object.fromEntries(properties), answerTo) as JsonObject);
