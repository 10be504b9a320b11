declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The device-risk SDK may collect. */
    f36229_run_credolab: boolean;
    /** What applications are judged by may be collected from the device. */
    us51471_run_datascore: boolean;
    /** The back-end knows a consent by its device and by where it was given. */
    us_51471_datascore_consent_validity_v2: boolean;
    /** The consent is the app's own text. */
    us_90985_legal_consent_new_design: boolean;
  }
}

export {};
