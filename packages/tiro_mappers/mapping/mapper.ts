import { MappingError } from './MappingError.ts';

/** Gives a field its value: one of the rules in `rules.ts`, or any function of the reply. */
type Rule<Reply, Value> = (reply: Reply, field: string) => Value;

export interface Mapper<Reply, Value> {
  toDomain(this: void, reply: Reply): Value;
}

/**
 * Turns a part of a reply into a domain value, field by field. Fails where one of `needed` is missing:
 * those are fields that the back-end always gives, though the value doesn't hold them.
 */
export function mapper<Reply extends object, Value extends object>(
  rules: { readonly [K in keyof Value]-?: (reply: Reply, field: K) => Value[K] },
  needed: readonly (keyof Reply & string)[] = [],
): Mapper<Reply, Value> {
  const table = Object.entries<Rule<Reply, unknown>>(rules as never);
  return {
    toDomain(reply) {
      for (const field of needed) demand(reply[field], field);
      return Object.fromEntries(table.map(([field, rule]) => [field, rule(reply, field)])) as Value;
    },
  };
}

export function demand<T>(value: T, field: string): NonNullable<T> {
  if (value === undefined || value === null) throw new MappingError(`"${field}" is missing or unknown`);
  return value;
}
