declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers can name the employee who advised them. */
    f_59190_referral_code: boolean;
    /** The social insurance counts among the papers that customers bring to the shop. */
    us_78987__acl_social_insurance: boolean;
    /** Customers can look for shops in an area. */
    us_83811_pos_filtering: boolean;
    /** Customers choose a shop, but no time to go there. */
    us_83847_remove_book_appointment: boolean;
    /** The area can be a ward. */
    us_92078_filter_pos_ward: boolean;
  }
}

export {};
