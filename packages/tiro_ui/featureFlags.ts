declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Phones may fill in what they know of the customer. */
    us_61320_fields_autofill_hints: boolean;
  }
}

export {};
