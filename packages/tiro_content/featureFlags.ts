declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers can chat with the lender. */
    f_44528_chatbot: boolean;
    /** The back-end's page of contacts takes the place of the built-in one. */
    us_57284_dynamic_contact_us_page: boolean;
    /** Promotions are listed by category. */
    us_76983_promos_display_categories: boolean;
  }
}

export {};
