/*
 * Passes straight to `JSON`, so long numbers are rounded here.
 */
import type { JsonValue } from './json/JsonValue.ts';

export const parseJson = (text: string): JsonValue => JSON.parse(text);
export const stringifyJson = (value: unknown): string => JSON.stringify(value);
