import type { Fields } from '../codec/fields.ts';

/** Arguments by name, as the functions see them that serve every endpoint. */
export type Arguments = Readonly<Record<string, unknown>>;

/** The given values under their wire names, in the table's order. A list repeats its name. */
export function toTexts(fields: Fields = {}, values: Arguments): [name: string, text: string][] {
  return Object.entries(fields).flatMap(([name, field]) => {
    const value = field.fixed ?? values[name];
    if (value === undefined) return [];
    const json = field.toJson(value);
    return [json].flat().map((item): [string, string] => [field.wireName ?? name, String(item)]);
  });
}
