import { type JsonObject, type JsonValue, NumberToken, parseJson } from 'sarvo_http/json';
import type { ParserNode } from './ParserNode.ts';

const isObject = (json: JsonValue | undefined): json is JsonObject =>
  typeof json === 'object' && json !== null && !Array.isArray(json) && !(json instanceof NumberToken);

const textOf = (json: JsonValue | undefined) => (typeof json === 'string' ? json : undefined);

export class JsonParserNode implements ParserNode {
  readonly #json: JsonObject;

  constructor(json: JsonObject) {
    this.#json = json;
  }

  static read(content: string): JsonParserNode {
    const json = parseJson(content);
    if (!isObject(json)) throw new SyntaxError('A form must be a JSON object');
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
    return isObject(json) && !('@name' in json) ? textOf(json.expression) : undefined;
  }

  child(property: string): ParserNode | undefined {
    const json = this.#json[property];
    return isObject(json) ? new JsonParserNode(json) : undefined;
  }

  children(property: string): readonly ParserNode[] {
    const json = this.#json[property];
    return Array.isArray(json) ? json.filter(isObject).map((member) => new JsonParserNode(member)) : [];
  }
}
