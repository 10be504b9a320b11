/** The feature flags whose values tell, in seconds, when the app locks. */
export interface SarvoLockSettings {
  /** While it is not in front. */
  readonly closedLockThresholdKey: string;
  /** Without a touch. */
  readonly inactivityLockThresholdKey: string;
}
