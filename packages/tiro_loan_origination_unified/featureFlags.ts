declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers are led through what is missing in their application. */
    f_77245_direct_flow_application_form: boolean;
  }
}

export {};
