import { NumberToken } from './JsonValue.ts';

/** Writes plain values as `JSON.stringify` does, and numbers with all the digits that they came with. */
export function stringifyJson(value: unknown): string {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'null';
  if (value instanceof NumberToken) return value.text;
  if (Array.isArray(value)) return `[${value.map(stringifyJson).join()}]`;
  const members = Object.entries(value)
    .filter(([, member]) => member !== undefined)
    .map(([key, member]) => `${JSON.stringify(key)}:${stringifyJson(member)}`);
  return `{${members.join()}}`;
}
