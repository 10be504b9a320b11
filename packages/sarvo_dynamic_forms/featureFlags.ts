declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Contracts are signed by the newer of two services. */
    us_80230_signature_with_state_machine: boolean;
  }
}

export {};
