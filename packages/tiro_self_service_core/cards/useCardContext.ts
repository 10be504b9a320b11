import { useDependency } from 'sarvo_core';
import { IFeatureFlagRepository, useFeatureFlag } from 'sarvo_shared_core';
import { activationSwitches } from '../products/creditCard/creditCardSituation.ts';
import type { CardContext } from './CardLook.ts';

/** What the cards' rules ask for; the component draws again when one of their flags changes. */
export function useCardContext(): CardContext {
  const flags = useDependency(IFeatureFlagRepository);
  useFeatureFlag(activationSwitches.new);
  useFeatureFlag(activationSwitches.renewed);
  useFeatureFlag(activationSwitches.replaced);
  return { isOn: (flag) => flags.isEnabledCached(flag), now: Date.now() };
}
