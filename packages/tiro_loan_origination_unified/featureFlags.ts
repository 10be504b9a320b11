declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The amount of a loan is typed; otherwise it has a minus and a plus beside it. */
    f_67134_calculator_amount_hide_buttons: boolean;
    /** A kind of offer is presented before its application starts. */
    us_77242_show_product_description_banner: boolean;
    /** Customers can name the agent who helps them before an application starts. */
    us_78751_enable_sa_code: boolean;
    /** Among the offers stands that to buy now and pay later. */
    f_83595_show_bnpl_offer_on_my_loans: boolean;
    /** Offers have larger pictures. */
    ff_76760_facelift_offer_cards: boolean;
    /** Customers are led through what is missing in their application. */
    f_77245_direct_flow_application_form: boolean;
  }
}

export {};
