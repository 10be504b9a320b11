import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { FeatureFlagFailure } from './FeatureFlagFailure.ts';

/** Decides when flags are loaded, and for whom. */
export interface IFeatureFlagInitService {
  /** Names the app to the flag service. */
  init(appName: string): void;
  /** Loads the flags of the last run. */
  preInit(): Promise<void>;
  setUserScopeTraits(): Promise<Result<void, FeatureFlagFailure>>;
  /** Loads the flags of the customer who is signed in now. */
  onUserChanged(): Promise<void>;
  /** Forgets the customer's flags and loads everybody's. */
  reset(): Promise<void>;
}
export const IFeatureFlagInitService = token<IFeatureFlagInitService>('IFeatureFlagInitService');
