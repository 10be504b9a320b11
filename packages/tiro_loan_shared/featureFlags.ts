declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Selfies are taken by themselves and judged on the phone. */
    f_24412_take_selfie_using_innovatrics: boolean;
    /** Applicants for cards are asked for the address at which they live. */
    us_59219_default_same_address: boolean;
    /** The form of the classic identity card says which address it asks for. */
    us_72570_address_subtext: boolean;
    /** Customers can name the employee who advised them. */
    f_59190_referral_code: boolean;
    /** An earlier picture of the identity card is looked at again: before the contract, and in the application. */
    us_46952_3d_id_newclient: boolean;
    us_46952_3d_id_exgclient: boolean;
    /** An earlier selfie is looked at again: before the contract, and in the application. */
    us_46952_3d_selfie_newclient: boolean;
    us_46952_3d_selfie_exgclient: boolean;
    /** After some refusals, the phone goes on holding each selfie against its scores. */
    us_76672_selfie_unified: boolean;
    /** The social insurance counts among the papers that customers bring to the shop. */
    us_78987__acl_social_insurance: boolean;
    /** Identity cards are photographed and read in the same screens everywhere. */
    us_78307_unified_package_vn: boolean;
    /** Customers can look for shops in an area. */
    us_83811_pos_filtering: boolean;
    /** Customers choose a shop, but no time to go there. */
    us_83847_remove_book_appointment: boolean;
    /** The area can be a ward. */
    us_92078_filter_pos_ward: boolean;
  }
}

export {};
