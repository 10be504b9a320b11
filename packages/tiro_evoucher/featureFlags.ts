declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers can search the shop for vouchers. */
    us_76391_search_voucher_dashboard: boolean;
    /** The same from the vouchers of a merchant. */
    us_81571_search_merchant_detail: boolean;
    /** The same from the vouchers of a category. */
    us_78556_search_category_detail: boolean;
    /** A voucher can be shared with others. */
    us_88974_share_voucher_detail_icon: boolean;
    /** The code of a bought voucher can be kept as a picture. */
    us_88974_screenshot_voucher_code: boolean;
  }
}

export {};
