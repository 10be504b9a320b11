import type { JsonValue } from 'sarvo_http/json';

/** Reads and writes one kind of value. */
export interface Codec<T> {
  readonly kind: 'text' | 'number' | 'boolean' | 'bytes' | 'file' | 'other';
  /** Set where no value of this kind tells anything of a customer: others may read it. */
  readonly isHarmless?: boolean;
  /** Set for a list. */
  readonly item?: Codec<unknown>;
  /** Throws a `DecodingError` where the value doesn't fit. */
  fromJson(json: unknown): T;
  toJson(value: T): JsonValue;
  /** Some value of this kind, for trying things out. */
  example(): T;
}

export type TypeOf<C extends Codec<unknown>> = ReturnType<C['fromJson']>;
