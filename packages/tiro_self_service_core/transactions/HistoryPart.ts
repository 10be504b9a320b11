/** The newest transactions of a history, or those that follow `last`. */
export interface HistoryPart<T> {
  readonly last?: T | undefined;
  readonly pageSize?: number;
}

export const historyPageSize = 20;
