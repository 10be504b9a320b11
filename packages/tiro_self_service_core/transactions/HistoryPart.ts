import type { Result } from 'neverthrow';

/** The newest transactions of a history, or those that follow `last`. */
export interface HistoryPart<T> {
  readonly last?: T | undefined;
  readonly pageSize?: number;
}

export const historyPageSize = 20;

export interface HistoryPage<T> {
  readonly items: readonly T[];
  readonly isLast: boolean;
}

export type ReadHistory<T> = (part: HistoryPart<T>) => Promise<Result<HistoryPage<T>, unknown>>;
