export { isJsonObject } from './isJsonObject.ts';
export { type JsonObject, type JsonValue, NumberToken } from './JsonValue.ts';
export { parseJson } from './parseJson.ts';
export { stringifyJson } from './stringifyJson.ts';
