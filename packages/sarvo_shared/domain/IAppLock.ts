import type { ComponentType, ReactNode } from 'react';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

export interface LockStatus {
  readonly locked: boolean;
  /** The lock screen takes the place of the screen that is open. */
  readonly replaceCurrentScreen: boolean;
  /** The app is not in front: what it shows is nobody's business. */
  readonly isCovered: boolean;
}

/**
 * The app lock. While the app is locked, the lock screen stays on top of all others: what is opened meanwhile
 * waits below it. Signing in and out unlock the app by themselves.
 */
export interface IAppLock {
  readonly state: LockStatus;
  readonly transitions: Observable<{ readonly previous: LockStatus; readonly next: LockStatus }>;
  /**
   * Locks the app that has just started, in place of the screen that is open. False where it stays open, since the
   * customer is using it in another browser tab.
   */
  lockAtStart(): Promise<boolean>;
  /** The customer has proved who they are. */
  unlock(): void;
  /**
   * For flows that leave the app or open the camera: until the answer is called, the app locks only once it was
   * left alone for ten minutes.
   * `entry.lease(lock.holdOpen())` lets go when the flow's screen leaves, however it leaves.
   */
  holdOpen(): () => void;
  /** For what closes or replaces a screen long after it was asked for: waits until the app is open. In turn. */
  navigateSafe<T>(navigation: () => T | Promise<T>): Promise<T>;

  // What follows is for the app's shell.

  activityOccured(): void;
  /** From here on the app locks when nobody touches it for long. */
  setupInactivityLock(): void;
  /** The app is about to leave the screen: its content is to be hidden. */
  onInactive(): void;
  onPaused(): void;
  onResumed(): void;
  /** Stands around all screens, notes every touch and puts `cover` before them while the app is not in front. */
  readonly Frame: ComponentType<{ readonly cover: ReactNode; readonly children: ReactNode }>;
}
export const IAppLock = token<IAppLock>('IAppLock');
