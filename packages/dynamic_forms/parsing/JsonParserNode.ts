/*
 * Reads form elements from JSON text. Each node wraps one object of the parsed tree, and nodes for
 * nested objects are made only when they are asked for.
 */
import { isJsonObject, type JsonObject, type JsonValue, parseJson } from 'sarvo_http/json';
import type { ParserNode } from './ParserNode.ts';

/**
 * Gives no text for a number, a boolean or null: 5 becomes undefined, not "5".
 */
const textOf = (json: JsonValue | undefined) => (typeof json === 'string' ? json : undefined);

export class JsonParserNode implements ParserNode {
  readonly #json: JsonObject;

  constructor(json: JsonObject) {
    this.#json = json;
  }

  static read(content: string): JsonParserNode {
    const json = parseJson(content);
    if (!isJsonObject(json)) throw new SyntaxError('A form must be a JSON object');
    return new JsonParserNode(json);
  }

  get name(): string | undefined {
    return this.attribute('@name');
  }

  attribute(name: string): string | undefined {
    return textOf(this.#json[name]);
  }

  value(property: string): JsonValue | undefined {
    return this.#json[property];
  }

  expression(property: string): string | undefined {
    const json = this.#json[property];
    return isJsonObject(json) && !('@name' in json) ? textOf(json.expression) : undefined;
  }

  child(property: string): ParserNode | undefined {
    const json = this.#json[property];
    return isJsonObject(json) ? new JsonParserNode(json) : undefined;
  }

  /**
   * Members that are no objects are dropped silently, and whatever is not an array counts as an
   * empty list.
   */
  children(property: string): readonly ParserNode[] {
    const json = this.#json[property];
    return Array.isArray(json) ? json.filter(isJsonObject).map((member) => new JsonParserNode(member)) : [];
  }
}
