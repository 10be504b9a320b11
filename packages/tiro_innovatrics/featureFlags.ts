declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** How sure the vendor's check of a face must be comes from the back-end. */
    ff_70488_feature_passiveliveness_configurable: boolean;
    /** Who has refused the camera for good is told where to allow it. */
    us_75356_camera_access_denied_android: boolean;
    us_75356_camera_access_denied_ios: boolean;
    /** Six selfies are judged strictly in place of three. */
    us_85414_change_attempt_times: boolean;
  }
}

export {};
