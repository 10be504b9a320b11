/**
 * Checks at run time that unknown JSON has an expected form, and gives it the matching static
 * type. Small predicates are combined by listOf, orNull, optional and objectOf into larger ones,
 * and Shaped reads the resulting type back from them. The function complaint does the work for
 * objects and words what is wrong, while objectOf turns its silence into true, so that shapes can
 * nest.
 */
type Check<T> = (value: unknown) => value is T;
export type Shape = Readonly<Record<string, Check<unknown>>>;
export type Shaped<S extends Shape> = { [K in keyof S]: S[K] extends Check<infer T> ? T : never };

export const text: Check<string> = (it) => typeof it === 'string';
export const flag: Check<boolean> = (it) => typeof it === 'boolean';
export const number: Check<number> = (it) => typeof it === 'number';
export const anything: Check<unknown> = (_it): _it is unknown => true;

export const oneOf =
  <T extends string>(names: readonly T[]): Check<T> =>
  (it): it is T =>
    names.some((name) => name === it);

export const listOf =
  <T>(item: Check<T>): Check<T[]> =>
  (it): it is T[] =>
    Array.isArray(it) && it.every(item);

export const orNull =
  <T>(check: Check<T>): Check<T | null> =>
  (it): it is T | null =>
    it === null || check(it);

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (it): it is T | undefined =>
    it === undefined || check(it);

/** What is wrong with a value that should have exactly these fields, or nothing. */
export function complaint(value: unknown, shape: Shape): string | undefined {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return 'a JSON object is expected';
  const fields: Record<string, unknown> = { ...value };
  // Extra fields are reported before missing ones.
  const unknown = Object.keys(fields).find((key) => !(key in shape));
  if (unknown !== undefined) return `unknown field ${unknown}`;
  // A missing field reads as undefined, so it passes where its check accepts that, as optional and
  // anything do.
  const wrong = Object.entries(shape).find(([key, check]) => !check(fields[key]));
  return wrong && `${wrong[0]} is missing or wrong`;
}

export const objectOf =
  <S extends Shape>(shape: S): Check<Shaped<S>> =>
  (it): it is Shaped<S> =>
    !complaint(it, shape);
