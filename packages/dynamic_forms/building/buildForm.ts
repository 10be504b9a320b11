import { compileExpression } from '../expressions/compileExpression.ts';
import type { Resolve } from '../expressions/ExpressionReader.ts';
import { type ElementClass, FormElement } from '../model/FormElement.ts';
import { ExpressionProperty, type Property, StringExpressionProperty } from '../model/Property.ts';
import { getFormElementIterator, getFormPropertyIterator } from '../model/traverse.ts';
import type { ParserNode } from '../parsing/ParserNode.ts';
import { type FormLog, parseForm } from '../parsing/parseForm.ts';

/** A form that lives: its root, and the elements that have an identifier by it. */
export interface FormData {
  readonly form: FormElement;
  readonly formElementMap: ReadonlyMap<string, FormElement>;
}

export class ExpressionBuilderException extends Error {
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

/** Reads a definition, and binds its expressions to the properties that they read. */
export function buildForm(node: ParserNode, types: readonly ElementClass[], log: FormLog): FormData {
  const form = parseForm(node, types, log);
  const formElementMap = indexElements(form, log);
  const resolve: Resolve = (elementId, propertyNames) => {
    const element = formElementMap.get(elementId);
    if (element === undefined) throw new ReferenceError(`There is no element ${elementId}`);
    return findProperty(element, propertyNames);
  };
  const properties = [...getFormPropertyIterator(form)].filter(
    (property) => property instanceof ExpressionProperty,
  );
  for (const property of properties) {
    if (!(property instanceof StringExpressionProperty)) continue;
    try {
      property.buildExpression((source, type) => compileExpression(source, type, resolve));
    } catch (error) {
      throw new ExpressionBuilderException(property, error);
    }
  }
  for (const property of properties) {
    for (const reference of property.expression.references) reference.addDependent(property);
  }
  return { form, formElementMap };
}

function indexElements(form: FormElement, log: FormLog): ReadonlyMap<string, FormElement> {
  const elements = new Map<string, FormElement>();
  for (const element of getFormElementIterator(FormElement, form)) {
    const { id } = element;
    if (id === undefined) continue;
    if (elements.has(id)) log.w(`Two elements have the identifier ${id}: changes reach only one`);
    elements.set(id, element);
  }
  return elements;
}

/** Goes on from element to element: "@loan.terms.months". */
function findProperty(element: FormElement, [name, ...further]: readonly string[]): Property<unknown> {
  const property = element.getProperty(name);
  if (further.length === 0) return property;
  if (!(property.value instanceof FormElement)) throw new TypeError(`${name} holds no element`);
  return findProperty(property.value, further);
}
