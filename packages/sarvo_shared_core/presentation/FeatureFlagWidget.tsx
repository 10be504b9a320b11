import type { ReactNode } from 'react';
import type { FeatureFlagKey } from '../domain/FeatureFlags.ts';
import { useFeatureFlag } from './useFeatureFlag.ts';

interface FeatureFlagWidgetProps {
  readonly featureFlag: FeatureFlagKey;
  readonly children: ReactNode;
  /** Shown while the flag is off; nothing when left out. */
  readonly replacement?: ReactNode;
}

/** Shows its children while a feature flag is on. */
export function FeatureFlagWidget({ featureFlag, children, replacement = null }: FeatureFlagWidgetProps) {
  return useFeatureFlag(featureFlag) ? children : replacement;
}
