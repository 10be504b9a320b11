declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Links open the newer documents of a credit line. */
    us_22678_lumar_details_and_documents: boolean;
    /** At the third unlock the customer is asked about the app. */
    us_64046_show_appfeedback_on_start: boolean;
    /** New customers choose a language first. */
    us_83651_onboarding_language_selection: boolean;
  }
}

export {};
