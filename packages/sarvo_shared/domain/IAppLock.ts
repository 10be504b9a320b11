import type { ComponentType, ReactNode } from 'react';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

export interface LockStatus {
  readonly locked: boolean;
  /** The lock screen takes the place of the screen that is open. */
  readonly replaceCurrentScreen: boolean;
}

/** The app lock, as the app's shell drives it. The shell opens the lock screen. */
export interface IAppLock {
  readonly transitions: Observable<{ readonly previous: LockStatus; readonly next: LockStatus }>;
  /** Guests are never locked out. */
  lock(options: Pick<LockStatus, 'replaceCurrentScreen'>): void;
  /** From here on the app locks when nobody touches it for long. */
  setupInactivityLock(): void;
  /** The app is about to leave the screen: its content is to be hidden. */
  onInactive(): void;
  onPaused(): void;
  onResumed(): void;
  /** Stands around all screens, notes every touch and covers what is hidden. */
  readonly Frame: ComponentType<{ readonly children: ReactNode }>;
}
export const IAppLock = token<IAppLock>('IAppLock');
