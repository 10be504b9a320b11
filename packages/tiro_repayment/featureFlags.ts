declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Grab Moca is offered. */
    us_42005_repayment_grabmoca: boolean;
    /** MoMo is offered. */
    us_42005_repayment_momo: boolean;
    /** Bank cards are offered on the single screen. */
    us_42005_repayment_onepay: boolean;
    /** ShopeePay is offered. */
    us_42005_repayment_shopeepay: boolean;
    /** Viettel Money is offered. */
    us_42005_repayment_viettelmoney: boolean;
    /** VNPAY is offered on the single screen. */
    us_42005_repayment_vnpay: boolean;
    /** ZaloPay is offered. */
    us_42005_repayment_zalopay: boolean;
    /** The classic journey offers bank transfers. */
    us_43707_repayment_bank_transfer: boolean;
    /** The single screen leads to promises to pay. */
    us_51927_repayment_promise_to_pay_entry_point_main_screen: boolean;
    /** The account for a transfer is shown as a QR code; the single screen offers it. */
    us_59342_repayment_bank_transfer_qr_code: boolean;
    /** Keep it off: the vouchers are samples, and no payment takes them off. */
    us_77218_repayment_direct_discount: boolean;
    /** The classic journey offers bank cards. */
    us_77887_method_screen_atm: boolean;
    /** The classic journey offers e-wallets. */
    us_77887_method_screen_ewallet_option: boolean;
    /** The classic journey offers internet banking. */
    us_77887_method_screen_internet_banking: boolean;
    /** The single screen offers transfers from a banking app. */
    us_81715_repayment_bank_transfer_app2app: boolean;
    /** Customers are asked what they think of a payment once it has ended. */
    us_82698_satisfaction_feedback_repayment: boolean;
    /** A picture above the ways to pay; the flag's value names it. */
    us_93342_repayment_mainscreen_banner: string;
  }
}

export {};
