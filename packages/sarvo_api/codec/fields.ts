import type { Codec, TypeOf } from './Codec.ts';

/** A table of named values, in the order in which they are written. */
export type Fields = Readonly<Record<string, Field>>;

interface Field extends Codec<unknown> {
  /** Where it differs from the name in the code. */
  readonly wireName?: string;
  readonly isRequired?: true;
  readonly fixed?: string | number | boolean;
}

interface Required {
  readonly isRequired: true;
}

interface Fixed {
  readonly fixed: string | number | boolean;
}

/** Must be there. Without this word a value may be absent. */
export const required = <C extends Codec<unknown>>(codec: C): C & Required => ({
  ...codec,
  isRequired: true,
});

/** For a value that the back-end calls otherwise: `named('X-Test', boolean)`. */
export const named = <C extends Codec<unknown>>(wireName: string, codec: C): C => ({ ...codec, wireName });

/** For numbers and dates that tell of a person, such as a date of birth. Texts are secret unless they are a `word`. */
export const secret = <C extends Codec<unknown>>(codec: C): C => ({ ...codec, isHarmless: false });

/** A query or header value that is the same in every call. */
export const fixed = (value: string | number | boolean): Codec<unknown> & Fixed => ({
  kind: 'other',
  isHarmless: true,
  fixed: value,
  fromJson: () => value,
  toJson: () => value,
  example: () => value,
});

/** One object type in place of a chain of them, for readable hints. */
export type Flat<T> = T extends infer O ? { [K in keyof O]: O[K] } : never;

export type ValuesOf<F extends Fields> = Flat<
  { readonly [K in keyof F as F[K] extends Required ? K : never]: TypeOf<F[K]> } & {
    readonly [K in keyof F as F[K] extends Required | Fixed ? never : K]?: TypeOf<F[K]>;
  }
>;
