export type { Flag, FlagSeed } from './seeds/FlagSeed.ts';
export { sharedSeed } from './seeds/sharedSeed.ts';
export { vietnamSeed } from './seeds/vietnamSeed.ts';
export { TiroFeatureFlagsProd, type TiroFeatureFlagsSettings } from './TiroFeatureFlagsProd.ts';
