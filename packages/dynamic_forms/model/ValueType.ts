import type { JsonValue } from 'sarvo_http/json';

/** What an expression sees in a value. Enumerations and lists of plain values are closed to it. */
export type Kind =
  | 'text'
  | 'boolean'
  | 'integer'
  | 'real'
  | 'decimal'
  | 'dateTime'
  | 'element'
  | 'elements'
  | 'enumeration'
  | 'list';

/** The type of a property's values while the app runs: both forms and changes of them come from outside. */
export interface ValueType<T> {
  readonly name: string;
  readonly kind: Kind;
  readonly isOptional: boolean;
  accepts(value: unknown): boolean;
  /** Reads a value of a definition, in which numbers and truth values may be texts. Nothing where it doesn't fit. */
  read(json: JsonValue): T | undefined;
  /** The text that the back-end reads. */
  toText(value: T): string;
}

export function optionalType<T>(type: ValueType<T>): ValueType<T | undefined> {
  return {
    ...type,
    name: `${type.name}?`,
    isOptional: true,
    accepts: (value) => value === undefined || type.accepts(value),
    toText: (value) => (value === undefined ? '' : type.toText(value)),
  };
}
