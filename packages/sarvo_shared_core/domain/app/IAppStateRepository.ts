import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';

export const AppStateFailure = union('AppStateFailure', { unexpected: () => ({}) });
export type AppStateFailure = CaseOf<typeof AppStateFailure>;

/** What the app remembers of itself beyond sessions and sign-outs. */
export interface IAppStateRepository {
  isFirstStart(): Promise<Result<boolean, AppStateFailure>>;
  completeAppStart(): Promise<void>;
  /** How often the customer has unlocked the app. */
  getUnlockCounter(): Promise<number>;
  /** Counts one more. */
  setUnlockCounter(): Promise<void>;
  getAndroidInstallReferrer(): Promise<Readonly<Record<string, unknown>>>;
  setAndroidInstallReferrer(referrer: Readonly<Record<string, string | number>>): Promise<void>;
}
export const IAppStateRepository = token<IAppStateRepository>('IAppStateRepository');
