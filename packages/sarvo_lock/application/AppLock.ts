import { filter, firstValueFrom, skip } from 'rxjs';
import type { IIdentityRepository } from 'sarvo_auth';
import { waitAtMost } from 'sarvo_bloc';
import type { SarvoNavigator } from 'sarvo_core';
import type { IAppLock, LockStatus } from 'sarvo_shared';
import type { IFeatureFlagRepository, ValueFlagKey } from 'sarvo_shared_core';
import type { Clock } from '../domain/Clock.ts';
import type { LockDraft } from '../domain/LockDraft.ts';
import type { Presence } from '../domain/Presence.ts';
import type { SarvoLockSettings } from '../domain/SarvoLockSettings.ts';
import { keepLockScreenOnTop } from './keepLockScreenOnTop.ts';
import { type LockStatusBloc, LockStatusEvent } from './LockStatusBloc.ts';
import { LockTimers } from './LockTimers.ts';

interface AppLockOptions {
  readonly settings: SarvoLockSettings;
  readonly status: LockStatusBloc;
  readonly flags: Pick<IFeatureFlagRepository, 'changes' | 'getFeatureFlagValue'>;
  readonly identity: Pick<IIdentityRepository, 'appLockedStream' | 'refreshIdentity'>;
  readonly navigator: SarvoNavigator;
  readonly clock: Clock;
  readonly draft: LockDraft;
  readonly presence: Presence;
  readonly Frame: IAppLock['Frame'];
}

/** For a store that hangs, in milliseconds. */
const longestRead = 5000;

/** Locks the app when the customer has left it alone, and keeps it locked until they prove who they are. */
export class AppLock implements IAppLock {
  readonly Frame: IAppLock['Frame'];
  readonly #options: AppLockOptions;
  readonly #timers: LockTimers;
  #areThresholdsKnown: Promise<void> | undefined;

  constructor(options: AppLockOptions) {
    const { status, clock, draft, presence } = options;
    this.#options = options;
    this.Frame = options.Frame;
    this.#timers = new LockTimers({
      clock,
      presence,
      isGuest: () => status.isGuest(),
      onDue: () => this.lock({ replaceCurrentScreen: false }),
      onUsed: () => this.unlock(),
    });
    status.transitions.subscribe(({ previous, next }) => {
      // The customer is here, or the next one will be.
      if (previous.locked && !next.locked) draft.password = '';
    });
  }

  get state(): LockStatus {
    return this.#options.status.state;
  }

  get transitions(): LockStatusBloc['transitions'] {
    return this.#options.status.transitions;
  }

  setupInactivityLock(): void {
    const { status, flags, identity, navigator } = this.#options;
    keepLockScreenOnTop(navigator, status);
    // What it says at first is of the last run. The start decides anew.
    const ownLock = identity.appLockedStream().pipe(skip(1));
    ownLock.subscribe((isLocked) => {
      status.follow(isLocked);
      this.#timers.setLocked(isLocked);
    });
    this.#areThresholdsKnown = this.#readThresholds();
    flags.changes.subscribe(() => void this.#readThresholds());
  }

  async lockAtStart(): Promise<boolean> {
    const { identity } = this.#options;
    await this.#areThresholdsKnown;
    if (!this.state.locked && (await this.#timers.isUsedAtStart())) {
      this.unlock();
      // Until then, the app counts as the last run left it.
      await firstValueFrom(identity.appLockedStream().pipe(filter((isLocked) => !isLocked)));
      return false;
    }
    this.lock({ replaceCurrentScreen: true });
    if (!this.state.locked) await firstValueFrom(this.transitions.pipe(filter(({ next }) => next.locked)));
    return true;
  }

  /** Guests are never locked out. */
  lock({ replaceCurrentScreen }: Pick<LockStatus, 'replaceCurrentScreen'>): void {
    this.#options.status.add(LockStatusEvent.setLock(replaceCurrentScreen));
  }

  unlock(): void {
    this.#options.status.add(LockStatusEvent.unlock());
  }

  holdOpen(): () => void {
    return this.#timers.hold();
  }

  async navigateSafe<T>(navigation: () => T | Promise<T>): Promise<T> {
    if (this.state.locked) await firstValueFrom(this.transitions.pipe(filter(({ next }) => !next.locked)));
    return navigation();
  }

  activityOccured(): void {
    void this.#timers.onActivity();
  }

  onInactive(): void {
    this.#options.status.cover();
  }

  onPaused(): void {
    this.#timers.onPaused();
  }

  async onResumed(): Promise<void> {
    const { identity, status } = this.#options;
    // What this tab shows may be that of the customer before.
    await Promise.all([this.#timers.onActivity(), waitAtMost(longestRead, identity.refreshIdentity())]);
    status.add(LockStatusEvent.uncover());
  }

  async #readThresholds(): Promise<void> {
    const { closedLockThresholdKey, inactivityLockThresholdKey } = this.#options.settings;
    const [closed, inactivity] = await Promise.all(
      [closedLockThresholdKey, inactivityLockThresholdKey].map((key) => this.#readThreshold(key)),
    );
    this.#timers.setThresholds({ closed, inactivity });
  }

  /** Less than a second is no time at all, and would lock the customer out for good. */
  async #readThreshold(key: ValueFlagKey): Promise<number | undefined> {
    const value = (await this.#options.flags.getFeatureFlagValue(key)).unwrapOr('');
    const seconds = /^\s*\d+\s*$/.test(value) ? Number(value) : 0;
    return seconds > 0 ? seconds * 1000 : undefined;
  }
}
