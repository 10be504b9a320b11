declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Cards can be blocked for a while. */
    f_22400_card_block: boolean;
    /** Cards can be replaced. */
    f_23476_replace_card: boolean;
    /** Blocked cards can be unblocked. */
    f_28613_card_unblock: boolean;
    /** Holders of virtual cards can see number and CVV. */
    f_31052_card_pan_view: boolean;
    /** A plastic card can be ordered for a virtual one. */
    f_31055_physical_card_issue: boolean;
    /** The page of a card account lists its cards. */
    f_38731_cardlist_widget: boolean;
    /** PINs can be changed. */
    f_39291_card_pin_change: boolean;
    /** The page of a card account shows the points that its cards have earned. */
    f_41350_loyalty_widget: boolean;
    /** Points can be redeemed. */
    f_41351_loyalty_redeem: boolean;
    /** Virtual cards can be blocked for a while. */
    f_42670_card_block_vcc: boolean;
    /** Blocked virtual cards can be unblocked. */
    f_42671_card_unblock_vcc: boolean;
    /** Holders of plastic cards can see number and CVV. */
    f_55362_physical_card_pan_view: boolean;
    /** Customers can follow a card on its way to them. */
    f_55366_card_delivery_tracking: boolean;
    /** A video call opens cards for payments abroad. */
    f_60343_cir17_entry_points: boolean;
    /** Customers set the limits of their cards. */
    f_70510_card_spending_limit: boolean;
  }
}

export {};
