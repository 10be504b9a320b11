declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Analytics events for the lender's own collector go to the address that is its value. */
    f_79479_forwarder_url: string;
    /** Requests of some packages go to the address that is its value. */
    us_81908_api_base_url: string;
    /** Traffic is recorded for testers. */
    us_90144_http_inspector: boolean;
  }
}

export {};
