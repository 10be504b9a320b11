import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { FeatureFlagFailure } from './FeatureFlagFailure.ts';

export interface FeatureFlag {
  readonly name: string;
  readonly enabled: boolean;
  readonly value?: string | undefined;
}

/** All feature flags at once, for testers. Everybody else asks for the one that matters. */
export interface IFeatureFlagOverview {
  /** Those that the app was built with. */
  readonly initialFlags: readonly FeatureFlag[];
  /** Those that hold now. */
  readonly cachedFlags: readonly FeatureFlag[];
  /** Those of the last fetch. */
  getFeatureFlags(): Promise<Result<readonly FeatureFlag[], FeatureFlagFailure>>;
}
export const IFeatureFlagOverview = token<IFeatureFlagOverview>('IFeatureFlagOverview');
