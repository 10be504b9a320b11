import { useCallback, useSyncExternalStore } from 'react';
import { useDependency } from 'sarvo_core';
import { type FeatureFlagKey, IFeatureFlagRepository } from 'sarvo_shared_core';

/** Answers for these flags; the component draws again when one of them changes. */
export function useFlags(keys: readonly FeatureFlagKey[]): (key: FeatureFlagKey) => boolean {
  const flags = useDependency(IFeatureFlagRepository);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = flags.changes.subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    [flags],
  );
  useSyncExternalStore(subscribe, () => keys.filter((key) => flags.isEnabledCached(key)).join());
  return (key) => flags.isEnabledCached(key);
}
