import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from '../Failure.ts';

/** What the app remembers of itself beyond sessions and sign-outs. */
export interface IAppStateRepository {
  isFirstStart(): Promise<Result<boolean, Failure<'unexpected'>>>;
  completeAppStart(): Promise<void>;
  /** How often the customer has unlocked the app. */
  getUnlockCounter(): Promise<number>;
  /** Counts one more. */
  setUnlockCounter(): Promise<void>;
  getAndroidInstallReferrer(): Promise<Readonly<Record<string, unknown>>>;
  setAndroidInstallReferrer(referrer: Readonly<Record<string, string | number>>): Promise<void>;
}
export const IAppStateRepository = token<IAppStateRepository>('IAppStateRepository');
