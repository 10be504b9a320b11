declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Repaying takes one screen, in place of the classic journey. */
    us_81850_new_repayment: boolean;
  }
}

export {};
