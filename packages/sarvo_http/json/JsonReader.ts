/*
 * Walks through the text once with a single position, `#at`, which all methods share and move
 * forward. `read` looks at the first character of a value and hands over to the matching method,
 * which leaves `#at` just behind that value; objects and arrays call `read` again for what they
 * hold. Nothing is checked on the way, so `parseJson` runs `JSON.parse` first.
 */
import { type JsonObject, type JsonValue, NumberToken } from './JsonValue.ts';

const quote = 0x22;
const comma = 0x2c;

/** Reads text that is known to be valid JSON, and keeps the numbers that a JavaScript number would change. */
export class JsonReader {
  readonly #text: string;
  #at = 0;

  constructor(text: string) {
    this.#text = text;
  }

  read(): JsonValue {
    switch (this.#next()) {
      case quote:
        return this.#string();
      case 0x7b: // {
        return this.#object();
      case 0x5b: // [
        return this.#array();
      case 0x74: // true
        this.#at += 4;
        return true;
      case 0x66: // false
        this.#at += 5;
        return false;
      case 0x6e: // null
        this.#at += 4;
        return null;
      default:
        return this.#number();
    }
  }

  #object(): JsonObject {
    const object: JsonObject = {};
    if (this.#isEmpty()) return object;
    do {
      this.#next();
      const key = this.#string();
      this.#next();
      this.#at++;
      const value = this.read();
      // Plain assignment to `__proto__` would replace the object's prototype; defining it makes an
      // ordinary member.
      if (key !== '__proto__') object[key] = value;
      else
        Object.defineProperty(object, key, { value, enumerable: true, configurable: true, writable: true });
    } while (this.#hasMore());
    return object;
  }

  #array(): JsonValue[] {
    const array: JsonValue[] = [];
    if (this.#isEmpty()) return array;
    do array.push(this.read());
    while (this.#hasMore());
    return array;
  }

  #string(): string {
    const start = this.#at + 1;
    let end = this.#text.indexOf('"', start);
    const plain = this.#text.slice(start, end);
    // The quote found may be an escaped one, but then a backslash stands before it: `"a\"b"` first
    // gives `a\`, and the loop below finds the real end.
    if (!plain.includes('\\')) {
      this.#at = end + 1;
      return plain;
    }
    for (end = start; this.#text.charCodeAt(end) !== quote; end++) {
      if (this.#text[end] === '\\') end++;
    }
    this.#at = end + 1;
    return JSON.parse(this.#text.slice(start - 1, end + 1));
  }

  #number(): number | NumberToken {
    const start = this.#at;
    let isInteger = true;
    for (let code = this.#text.charCodeAt(start); ; code = this.#text.charCodeAt(++this.#at)) {
      if ((code >= 0x30 && code <= 0x39) || code === 0x2d) continue;
      if (code !== 0x2e && code !== 0x2b && code !== 0x65 && code !== 0x45) break;
      isInteger = false;
    }
    const text = this.#text.slice(start, this.#at);
    const number = Number(text);
    // `9007199254740993` rounds to 9007199254740992, which is not a safe integer, so its text is
    // kept. `3.0` is kept for its point.
    return isInteger && Number.isSafeInteger(number) ? number : new NumberToken(text);
  }

  /** Goes to the next character that is no white space. */
  #next(): number {
    let code = this.#text.charCodeAt(this.#at);
    // Past the end the code is `NaN`, which fails the comparison and ends the loop.
    while (code <= 0x20) code = this.#text.charCodeAt(++this.#at);
    return code;
  }

  /** Steps into an object or array, and out of an empty one. */
  #isEmpty(): boolean {
    this.#at++;
    const code = this.#next();
    const isEmpty = code === 0x5d || code === 0x7d;
    if (isEmpty) this.#at++;
    return isEmpty;
  }

  /** Steps over the character that follows a value. */
  #hasMore(): boolean {
    const code = this.#next();
    this.#at++;
    return code === comma;
  }
}
