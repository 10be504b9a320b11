import { type ElementClass, FormElement } from './FormElement.ts';
import { ExpressionProperty } from './Property.ts';

/**
 * The elements of a type: the root first, then depth-first from the last child back, lists before single children.
 * Which of two elements with one identifier counts, and the order in which values are sent, follow from it.
 */
export function* getFormElementIterator<E extends FormElement>(
  Type: ElementClass<E>,
  root: FormElement,
): Generator<E> {
  const stack = [root];
  // A part of a form leads to what it holds, and not by its parent to the rest.
  const visited = new Set<FormElement | undefined>([root.parent]);
  for (let element = stack.pop(); element !== undefined; element = stack.pop()) {
    if (visited.has(element)) continue;
    visited.add(element);
    if (element instanceof Type) yield element;
    for (const child of childrenOf(element)) {
      if (!visited.has(child)) stack.push(child);
    }
  }
}

function childrenOf(element: FormElement): readonly FormElement[] {
  const single: FormElement[] = [];
  const listed: FormElement[] = [];
  for (const property of element.properties.values()) {
    // What an expression names stands elsewhere in the form, and is met there.
    if (property instanceof ExpressionProperty) continue;
    const { value } = property;
    if (value instanceof FormElement) single.push(value);
    else if (property.type.kind === 'elements') listed.push(...(value as readonly FormElement[]));
  }
  return single.concat(listed);
}
