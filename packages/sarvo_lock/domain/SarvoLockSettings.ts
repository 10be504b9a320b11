import type { ValueFlagKey } from 'sarvo_shared_core';

/** The feature flags whose values tell, in seconds, when the app locks. */
export interface SarvoLockSettings {
  /** While it is not in front. */
  readonly closedLockThresholdKey: ValueFlagKey;
  /** Without a touch. */
  readonly inactivityLockThresholdKey: ValueFlagKey;
}
