import type { JsonValue } from 'sarvo_http/json';

/** One element of a form's definition, whichever format it came in. */
export interface ParserNode {
  /** The element's type. */
  readonly name: string | undefined;
  /** An entry that is a text and never an expression, as the identifier is. */
  attribute(name: string): string | undefined;
  /** The plain value of a property. In XML all of them are texts. */
  value(property: string): JsonValue | undefined;
  /** The text of the expression that computes a property. */
  expression(property: string): string | undefined;
  child(property: string): ParserNode | undefined;
  /** The elements of a list; of the content, also those that stand in the element itself. */
  children(property: string, isContent: boolean): readonly ParserNode[];
}
