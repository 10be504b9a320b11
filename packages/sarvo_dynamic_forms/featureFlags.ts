declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Messages about a step of a journey tell what the back-end says. */
    us_44597_show_error_message: boolean;
    /** Contracts are signed by the newer of two services. */
    us_80230_signature_with_state_machine: boolean;
  }
}

export {};
