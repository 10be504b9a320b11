import { record } from './record.ts';

type Makers = Record<string, (...args: never[]) => object>;
type Case<K extends string, F extends object> = Readonly<F & { case: K }>;

/** The values that a `union` makes: `type RateFailure = CaseOf<typeof RateFailure>`. */
export type CaseOf<U> = { [K in keyof U]: U[K] extends (...args: never[]) => infer V ? V : never }[keyof U];

type Union<M extends Makers> = {
  readonly [K in keyof M & string]: (...args: Parameters<M[K]>) => Case<K, ReturnType<M[K]>>;
};

/** One case. Unions generic in a type are written with it: `done: <T>(value: T) => caseOf('Load', 'done', { value })`. */
export function caseOf<K extends string, F extends object>(union: string, name: K, fields: F): Case<K, F> {
  return record(`${union}.${name}`, { ...fields, case: name });
}

/** A closed set of immutable cases. A case prints as `RateFailure.rejected(reason: late)`. */
export function union<M extends Makers>(name: string, makers: M): Union<M> {
  const cases = Object.entries(makers).map(([key, make]) => [
    key,
    (...args: never[]) => caseOf(name, key, make(...args)),
  ]);
  return Object.fromEntries(cases) as Union<M>;
}
