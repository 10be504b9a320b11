/*
 * Turns a parsed definition into a form whose computed properties are bound to what they read.
 * Parsing gives the tree, a walk over it gives the index by identifier, and the expressions are
 * compiled last, since a reference may name an element anywhere in the form. An error that isn't
 * tolerated leaves the caller without a result, not with a half-bound form.
 */
import { compileExpression } from '../expressions/compileExpression.ts';
import type { Resolve } from '../expressions/ExpressionReader.ts';
import { type ElementClass, FormElement } from '../model/FormElement.ts';
import { ExpressionProperty, type Property } from '../model/Property.ts';
import { getFormElementIterator } from '../model/traverse.ts';
import type { ParserNode } from '../parsing/ParserNode.ts';
import { type FormLog, parseForm } from '../parsing/parseForm.ts';

/** A form that lives: its root, and the elements that have an identifier by it. */
export interface FormData {
  readonly form: FormElement;
  readonly formElementMap: ReadonlyMap<string, FormElement>;
}

class ExpressionBuilderException extends Error {
  override readonly name = 'ExpressionBuilderException';
  readonly property: Property<unknown>;

  constructor(property: Property<unknown>, cause: unknown) {
    super(
      `Error while building an expression from the expression String.\nExpression Property: ${property}\nOriginal Exception: Error parsing expression: ${cause}`,
      { cause },
    );
    this.property = property;
  }
}

/**
 * A class of its own lets buildForm tell an absent element, which a partial form may survive, from
 * other errors.
 */
class MissingElementError extends ReferenceError {}

/** Reads a definition, and binds its expressions to the properties that they read. */
export function buildForm(node: ParserNode, types: readonly ElementClass[], log: FormLog): FormData {
  const { form, isPartial } = parseForm(node, types, log);
  // Spread into an array because the elements are gone through twice, for the index and for the
  // properties.
  const elements = [...getFormElementIterator(FormElement, form)];
  const formElementMap = indexById(elements, log);
  const resolve: Resolve = (elementId, propertyNames) => {
    const element = formElementMap.get(elementId);
    if (element === undefined) throw new MissingElementError(`There is no element ${elementId}`);
    return findProperty(element, propertyNames);
  };
  for (const property of elements.flatMap((element) => [...element.properties.values()])) {
    if (!(property instanceof ExpressionProperty)) continue;
    try {
      property.buildExpression((source, type) => compileExpression(source, type, resolve));
    } catch (error) {
      // One element that this app doesn't know must not cost the customer the form.
      if (isPartial && error instanceof MissingElementError) property.keepInitial();
      else throw new ExpressionBuilderException(property, error);
    }
  }
  return { form, formElementMap };
}

function indexById(elements: readonly FormElement[], log: FormLog): FormData['formElementMap'] {
  const byId = new Map<string, FormElement>();
  for (const element of elements) {
    const { id } = element;
    if (id === undefined) continue;
    if (byId.has(id)) log.w(`Two elements have the identifier ${id}: changes reach only one`);
    byId.set(id, element);
  }
  return byId;
}

/** Goes on from element to element: "@loan.terms.months". */
function findProperty(element: FormElement, [name, ...further]: readonly string[]): Property<unknown> {
  // With no names at all, name is undefined here, just as in a change that names no property.
  const property = element.getProperty(name);
  if (further.length === 0) return property;
  // The path is walked once, while the form is built, so the expression stays bound to the
  // property found then.
  if (!(property.value instanceof FormElement)) throw new TypeError(`${name} holds no element`);
  return findProperty(property.value, further);
}
