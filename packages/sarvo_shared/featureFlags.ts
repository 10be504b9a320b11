declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** A swipe from the top opens the testers' tools. */
    f_811_profile_development_menu: boolean;
  }
}

export {};
