import type { Observable } from 'rxjs';

/** Whether the customer uses the app in another browser tab, or in a window beside this one. */
export interface Presence {
  /** Others hear whether this tab is open: a locked one, or one that has yet to ask who is there, proves nothing. */
  setOpen(isOpen: boolean): void;
  /** The customer did something in this tab. */
  onActivity(): void;
  readonly activityElsewhere: Observable<unknown>;
  isInFrontElsewhere(): Promise<boolean>;
  /** Until this tab came to the front, just now. */
  wasInFrontElsewhere(): Promise<boolean>;
}
