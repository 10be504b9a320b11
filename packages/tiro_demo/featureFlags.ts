declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The developers' menu leads to the sample's record. */
    us_30630_golden_foo_view: boolean;
    /** The same for changing it. */
    us_30631_golden_foo_edit: boolean;
    /** The same for the list of those that the back-end keeps. */
    golden_foo_list: boolean;
  }
}

export {};
