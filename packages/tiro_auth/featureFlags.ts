declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers who have lost their number may change it while signing in. */
    f_27967_change_phone: boolean;
    /** A forgotten password can be replaced in the app. */
    f_30029_password_recovery_v2: boolean;
    /** Whoever sets a new password is signed in with it at once. */
    f_63806_login_after_reset_pass: boolean;
    /** Guests choose between signing in and registering first. */
    f_68420_crossroads: boolean;
    /** Registration knows people without a product, and who can't prove who they are finds a way out. */
    f_78513_updated_prospect_handling: boolean;
    /** Phone numbers take the place of user names. */
    f_81457_support_processes_without_username: boolean;
    /** Signing in and registering both begin with the phone number. */
    f_85614_onboarding_v4: boolean;
    /** Android offers the number of the phone's own card. */
    us_32148_phone_number_hint_dialog: boolean;
    /** A change of the phone number asks for a selfie. */
    us_56879_change_phone_selfie_step: boolean;
    /** Older contracts may be linked to the account later. */
    us_60565_pair_cuid_later: boolean;
  }
}

export {};
