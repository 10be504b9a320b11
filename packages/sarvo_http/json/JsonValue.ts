/** A number that a JavaScript number would change: a fraction, an exponent, or more than 53 bits. */
export class NumberToken {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }

  toString(): string {
    return this.text;
  }
}

/** JSON as read from the back-end. A plain `number` was written as an integer; all else keeps its text. */
export type JsonValue = null | boolean | string | number | NumberToken | JsonValue[] | JsonObject;
export interface JsonObject {
  [key: string]: JsonValue;
}
