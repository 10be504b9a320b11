declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Analytics events also go to the lender's own collector. */
    us_17968_events_gapp_to_dwh: boolean;
  }
}

export {};
