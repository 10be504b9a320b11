import type { Observable } from 'rxjs';

/** Whether the customer uses the app in another browser tab, or in a window beside this one. */
export interface Presence {
  /** This tab was opened behind another one, and nobody has seen it yet. */
  readonly startsBehind: boolean;
  /** Others hear whether this tab is open: a locked one, or one that has yet to ask who is there, proves nothing. */
  setOpen(isOpen: boolean): void;
  /** The customer did something in this tab. */
  onActivity(): void;
  readonly activityElsewhere: Observable<unknown>;
  isInFrontElsewhere(): Promise<boolean>;
  /** Until this tab came to the front, just now. By the device's clock: not to be asked once somebody set that back. */
  wasInFrontElsewhere(): Promise<boolean>;
  /** From now on, tabs that start hear whether the customer uses this one. */
  answerNewTabs(isInUse: () => boolean): void;
  /** As this tab starts. One that is asleep or was closed does not count. */
  isInUseElsewhere(): Promise<boolean>;
}
