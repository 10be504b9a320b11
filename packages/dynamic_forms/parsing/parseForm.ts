/*
 * Turns a tree of parser nodes into form elements, starting at the root. The class registered for
 * a node's name is constructed with the node and two callbacks, through which it can have nested
 * nodes parsed in turn. One callback throws on an unknown type; the other leaves the element out
 * and records the type. That record, shared by the whole run, decides whether the form is reported
 * as partial.
 */
import type { Logger } from 'sarvo_shared_core';
import type { ElementClass, ElementSource, FormElement } from '../model/FormElement.ts';
import type { ParserNode } from './ParserNode.ts';

class MissingElementNameException extends Error {
  override readonly name = 'MissingElementNameException';

  constructor() {
    super('An element is missing its name so it cannot be parsed.');
  }
}

class MissingParserException extends Error {
  override readonly name = 'MissingParserException';

  constructor(elementName: string) {
    super(`Missing parser for element ${elementName}.`);
  }
}

export type FormLog = Pick<Logger, 'w'>;

const invalidIdentifier = (id: string, type: string) =>
  `Warning: Invalid identifier '${id}' for element type ${type} in FormElementParser.\nOnly alphanumerics characters and underscores are allowed and identifiers cannot start with a number.`;
/**
 * Accepts the empty text too. "a_1" passes, "1abc" and "a-b" do not.
 */
const identifier = /^([a-zA-Z_][a-zA-Z0-9_]*)?$/;

interface ParsedForm {
  readonly form: FormElement;
  /** Elements of types that this app doesn't know are missing. */
  readonly isPartial: boolean;
}

/** Makes the elements of a definition. Of two types with one key, the later one reads it. */
export function parseForm(root: ParserNode, types: readonly ElementClass[], log: FormLog): ParsedForm {
  const byKey = new Map(types.map((Type) => [Type.typeKey, Type]));
  const unknown = new Set<string>();

  function parse(node: ParserNode, parent?: FormElement): FormElement {
    if (node.name === undefined) throw new MissingElementNameException();
    const Type = byKey.get(node.name);
    if (Type === undefined) throw new MissingParserException(node.name);
    const id = node.attribute('id');
    // A bad identifier is only logged; the element is made all the same.
    if (id !== undefined && !identifier.test(id)) {
      log.w(invalidIdentifier(id, node.name));
    }
    return new Type({ node, parent, parse, parseMember });
  }

  const parseMember: ElementSource['parseMember'] = (node, parent) => {
    const { name } = node;
    // A node without a name also goes to parse, which throws: leniency is for unknown types, not
    // for malformed elements.
    if (name === undefined || byKey.has(name)) return parse(node, parent);
    // The definition itself holds what the customer entered, and stays out of the log.
    if (!unknown.has(name)) log.w(new MissingParserException(name).message);
    unknown.add(name);
    return undefined;
  };

  // The root takes the strict way, so an unknown root type throws. The set of unknown types is
  // complete only after this call, hence the order.
  const form = parse(root);
  return { form, isPartial: unknown.size > 0 };
}
