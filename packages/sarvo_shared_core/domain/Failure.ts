import { caseOf } from 'sarvo_bloc';

/** What went wrong, with the data that the case may carry: for those that need no union of their own. */
export interface Failure<K extends string, D = undefined> {
  readonly case: K;
  readonly data: D;
}

export function Failure<K extends string>(name: K): Failure<K>;
export function Failure<K extends string, D>(name: K, data: D): Failure<K, D>;
export function Failure<K extends string>(name: K, data?: unknown): Failure<K, unknown> {
  return caseOf('Failure', name, { data });
}
