declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Phones can be topped up. */
    us_29762_payment_eloads: boolean;
    /** Electricity bills can be paid. */
    us_54086_payment_ebills_electricity_bill: boolean;
    /** Water bills can be paid. */
    us_54426_payment_ebills_water_bill: boolean;
  }
}

export {};
