import { useLatest } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { type FeatureFlagKey, IFeatureFlagRepository } from 'sarvo_shared_core';

/** Answers for these flags; the component draws again when one of them changes. */
export function useFlags<K extends FeatureFlagKey>(keys: readonly K[]): (key: K) => boolean {
  const flags = useDependency(IFeatureFlagRepository);
  const on = useLatest(flags.changes, () => keys.filter((key) => flags.isEnabledCached(key)).join());
  return (key) => on.split(',').includes(key);
}
