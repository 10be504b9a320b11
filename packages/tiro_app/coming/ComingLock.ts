/*
 * Keeps a lock state that starts unlocked and turns locked through lock; the hooks for inactivity
 * and for the app's comings and goings are empty.
 */
import { Fragment } from 'react';
import { Cubit } from 'sarvo_bloc';
import type { IAppLock, LockStatus } from 'sarvo_shared';

/** Locks when the start asks for it, and never by itself. */
export class ComingLock extends Cubit<LockStatus> implements IAppLock {
  /**
   * A Fragment draws nothing of its own, so what it wraps shows unchanged.
   */
  readonly Frame = Fragment;

  constructor() {
    super({ locked: false, replaceCurrentScreen: false });
  }

  lock({ replaceCurrentScreen }: Pick<LockStatus, 'replaceCurrentScreen'>): void {
    this.emit({ locked: true, replaceCurrentScreen });
  }

  setupInactivityLock(): void {}
  onInactive(): void {}
  onPaused(): void {}
  onResumed(): void {}
}
