import { record } from 'sarvo_bloc';

/** What went wrong, by kind, with the data that the kind may carry. */
export interface Failure<K extends string, D = undefined> {
  readonly type: K;
  readonly data: D;
}

export function Failure<K extends string>(type: K): Failure<K>;
export function Failure<K extends string, D>(type: K, data: D): Failure<K, D>;
export function Failure<K extends string>(type: K, data?: unknown): Failure<K, unknown> {
  return record('Failure', { type, data });
}
