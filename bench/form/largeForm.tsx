/*
 * Builds a form of one page with 1,000 fields and counts how many elements React draws for it.
 * `load` parses the definition into the manager, `draw` renders what the manager holds, and
 * `change` then sets one value in it. All of them share one manager and one counter, so they must
 * run in that order and never overlap.
 */
import { boolean, children, element, integer, JsonFormManager, settable, text } from 'dynamic_forms';
import { type ElementProps, FormElementView, FormRenderer, renderer } from 'dynamic_forms/rendering';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

/**
 * 7 and 1,000 share no factor, so `(index * 7) % size` meets each field exactly once. For example,
 * 643 * 7 = 4501, so field643 reads field501, and `change(1)` makes its `double` 1 * 2 + 643 =
 * 645.
 */
const size = 1000;

class Field extends element('field', {
  value: settable(integer),
  double: integer,
  label: text,
  isRequired: boolean,
  hint: text,
}) {}
class Page extends element('page', { fields: children(Field) }) {}

/** Each field's expression reads another field. */
export const definition = JSON.stringify({
  '@name': 'page',
  id: 'page',
  fields: Array.from({ length: size }, (_, index) => ({
    '@name': 'field',
    id: `field${index}`,
    value: index,
    double: { expression: `@field${(index * 7) % size}.value * 2 + ${index}` },
    label: `Field number ${index}`,
    isRequired: index % 2 === 0,
  })),
});

const manager = new JsonFormManager({ w: console.warn });
export const load = (): void => manager.init(definition, [Page, Field]);

/**
 * Both views add to this as they render, the page included, so a first draw that renders each
 * element once gives 1,001.
 */
let drawn = 0;

function FieldView({ element: { label, value, double } }: ElementProps<Field>) {
  drawn++;
  return <Text>{`${label}: ${value}, ${double}`}</Text>;
}

function PageView({ element }: ElementProps<Page>) {
  drawn++;
  return element.fields.map((field) => <FormElementView key={field.id} element={field} />);
}

const renderers = [renderer(Page, PageView), renderer(Field, FieldView)];

/** Runs something that changes what is on screen, and counts the elements that it draws. */
function countDrawn(change: () => void): number {
  // `flushSync` makes React render before it returns. Without it the rendering could come later,
  // and the count would be read too early.
  drawn = 0;
  flushSync(change);
  return drawn;
}

/** Draws the form that was loaded last. */
export function draw(container: Element): number {
  const { form } = manager;
  // `form` stays undefined until `load` has run.
  if (form === undefined) throw new Error('No form is loaded');
  const root = createRoot(container);
  return countDrawn(() =>
    root.render(<FormRenderer form={form} renderers={renderers} dispatch={() => {}} fallback={() => null} />),
  );
}

/** Sets the value of a field that one other field reads. */
export const change = (value: number): number =>
  countDrawn(() => manager.changeValue({ elementId: 'field501', value }));
