declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The lender's staff reads the app's log in the account menu, and sends it. */
    us_10402_insider_logs: boolean;
    /** Pictures come from the address that is its value. */
    us_81908_image_base_url: string;
  }
}

export {};
