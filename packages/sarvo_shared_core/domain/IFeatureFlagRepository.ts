import type { Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { FeatureFlagFailure } from './FeatureFlagFailure.ts';
import type { FeatureFlagKey, ValueFlagKey } from './FeatureFlags.ts';

/** The flag service's flags and values for the current customer. */
export interface IFeatureFlagRepository {
  /** Told after every fetch; nothing is replayed. */
  readonly changes: Observable<void>;
  /** From the flags already loaded, for use while drawing. */
  isEnabledCached(key: FeatureFlagKey): boolean;
  hasFeatureFlag(key: FeatureFlagKey): Promise<Result<boolean, FeatureFlagFailure>>;
  getFeatureFlagValue(key: ValueFlagKey): Promise<Result<string, FeatureFlagFailure>>;
  fetchFeatureFlags(): Promise<Result<void, FeatureFlagFailure>>;
  updateTraits(traits: Readonly<Record<string, string>>): Promise<Result<void, FeatureFlagFailure>>;
  reset(): Promise<void>;
}
export const IFeatureFlagRepository = token<IFeatureFlagRepository>('IFeatureFlagRepository');
