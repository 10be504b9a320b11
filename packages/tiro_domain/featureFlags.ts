declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The help centre takes the place of the list of questions. */
    f_19967_help_center: boolean;
    /** Repaying takes one screen, in place of the classic journey. */
    us_81850_new_repayment: boolean;
  }
}

export {};
