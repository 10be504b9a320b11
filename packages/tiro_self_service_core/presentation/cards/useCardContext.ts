import { useDependency } from 'sarvo_core';
import { IFeatureFlagRepository, useFeatureFlag } from 'sarvo_shared_core';
import type { CardContext } from './CardLook.ts';
import { activationSwitches } from './creditCardSituation.ts';

/** What the cards' rules ask for; the component draws again when one of their flags changes. */
export function useCardContext(): CardContext {
  const flags = useDependency(IFeatureFlagRepository);
  useFeatureFlag(activationSwitches.new);
  useFeatureFlag(activationSwitches.renewed);
  useFeatureFlag(activationSwitches.replaced);
  return { isOn: (flag) => flags.isEnabledCached(flag), now: Date.now() };
}
