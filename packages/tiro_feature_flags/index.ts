export { vietnamSeed } from './seeds/vietnamSeed.ts';
export { TiroFeatureFlagsProd } from './TiroFeatureFlagsProd.ts';
