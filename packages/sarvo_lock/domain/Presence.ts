import type { TabUse } from './TabUse.ts';

/** What the browser tabs of the app know of each other. */
export interface Presence {
  /** This tab was opened behind another one, and nobody has seen it yet. */
  readonly startsBehind: boolean;
  /** Since this tab began to load, in milliseconds. */
  readonly startedAgo: number;
  /** Other tabs read it from now on. Nothing of a tab that says nothing of the customer. */
  tell(own: TabUse | undefined): void;
  /** No other tab was touched since this one was left. Else, its flow may have ended there while it slept. */
  isUsedLast(): boolean;
  /** Those that are there, and the one that was left last, which may have been closed. */
  others(): Promise<readonly TabUse[]>;
}
