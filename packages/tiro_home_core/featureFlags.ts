declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Home reminds of contracts to sign. */
    '43709_sign_contract_pending_action': boolean;
    /** The marketing platform may send push messages. */
    f_54179_sas_push_notifications: boolean;
    /** The marketing platform's spots take the place of the first banner. */
    f_54181_sas_hero_banner: boolean;
    /** Home leads to the inbox. */
    f_6932_inbox: boolean;
    /** Home shows the offers of loans. */
    f_62872_offer_banner: boolean;
    /** Posts about money have a block of their own. */
    f_78339_display_financial_literacy: boolean;
    /** The account menu has a page of demos. */
    f_811_profile_development_menu_demo: boolean;
    /** What is still to do stands at the top of home, in its newer look. */
    ff_76763_facelift_pending_actions: boolean;
    /** What is still to do stands at the top of home. */
    'tiro.user.home.pending_actions.new': boolean;
    /** Clients choose how the lender writes to them. */
    us_23724_pref_com: boolean;
    /** Home asks for legal consents that are due again. */
    us_44941_homescreen_legal_check: boolean;
    /** Customers can delete their account. */
    us_56822_disable_user: boolean;
    /** Quick actions come complete from the back-end. */
    us_58939_action_belt_dynamic: boolean;
    /** Who likes the app is asked to rate it in the phone's shop. */
    us_64046_allow_native_rating_dialog: boolean;
    /** Customers can tell what they think of the app. */
    us_64046_general_feedback_flow: boolean;
    /** Customers can change their password. */
    us_6861_change_password: boolean;
    /** Quick actions that the back-end has turned off are shown too. */
    us_68485_action_belt_show_disabled_items: boolean;
    /** Promotions have a tab of their own. */
    us_76983_enable_promos_screen: boolean;
    /** The marketing platform's spots are always the same three. */
    us_77304_homepage_banners_listview: boolean;
    /** The newer cards of products are shown. */
    us_77418_new_loan_cards: boolean;
    /** Credit lines are signed in the app. */
    us_78752_vastro_signature: boolean;
    /** The language is chosen on the newer page. */
    us_80760_language_selection: boolean;
    /** The inbox shows the lender's test messages too. */
    us_82942_inbox_recieve_test_messages: boolean;
    /** The assistant leads to the application for a loan. */
    us_83176_button_loan_registration_velmora_home_screen: boolean;
    /** Cash loans are signed in the app. */
    us_84161_cashloan_signature: boolean;
    /** Pay-later contracts are signed in the app. */
    us_84161_paylater_signature: boolean;
    /** Loans for goods are signed in the app. */
    us_84161_posloan_signature: boolean;
    /** Credit cards are signed for in the app. */
    us_87206_creditcard_signature: boolean;
    /** The settings lead to the app's permissions. */
    us_89193_enable_permissions: boolean;
  }
}

export {};
