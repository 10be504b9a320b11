/**
 * The feature flags that the app reads, by the key that the flag service knows. Each package lists its own in
 * its `featureFlags.ts`. A flag of type `string` also carries a value.
 */
// biome-ignore lint/suspicious/noEmptyInterface: packages fill it.
export interface FeatureFlags {}

export type FeatureFlagKey = keyof FeatureFlags;

export type ValueFlagKey = {
  [Key in FeatureFlagKey]: FeatureFlags[Key] extends string ? Key : never;
}[FeatureFlagKey];
