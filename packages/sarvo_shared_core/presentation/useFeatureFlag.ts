import { useLatest } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import type { FeatureFlagKey } from '../domain/FeatureFlags.ts';
import { IFeatureFlagRepository } from '../domain/IFeatureFlagRepository.ts';

/** Whether a flag is on; the component draws again when that changes. */
export function useFeatureFlag(key: FeatureFlagKey): boolean {
  const flags = useSarvoCore().di.getIfRegistered(IFeatureFlagRepository);
  return useLatest(flags?.changes, () => flags?.isEnabledCached(key) ?? false);
}
