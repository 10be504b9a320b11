declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** A signature by hand is uploaded as a picture; otherwise it is sent as text. */
    us_55792_eservice_waf: boolean;
    /** Customers can read how much they may pay with a card at once and in a day. */
    us_58088_credit_card_limit: boolean;
    /** Customers whose papers are incomplete hear which shop to go to; otherwise, to call their adviser. */
    us_66940_pos_check_pick_up: boolean;
  }
}

export {};
