import { useCallback, useSyncExternalStore } from 'react';
import { useSarvoCore } from 'sarvo_core';
import type { FeatureFlagKey } from '../domain/FeatureFlags.ts';
import { IFeatureFlagRepository } from '../domain/IFeatureFlagRepository.ts';

/** Whether a flag is on; the component draws again when that changes. */
export function useFeatureFlag(key: FeatureFlagKey): boolean {
  const flags = useSarvoCore().di.getIfRegistered(IFeatureFlagRepository);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = flags?.changes.subscribe(onChange);
      return () => subscription?.unsubscribe();
    },
    [flags],
  );
  return useSyncExternalStore(subscribe, () => flags?.isEnabledCached(key) ?? false);
}
