declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** What is due on a credit card is that of the last statement, and the amounts are explained. */
    f_87758_vn_total_amount_due: boolean;
    /** The account menu leads to the services for contracts. */
    'tiro.profile.self-service': boolean;
    /** Cash loans are shown. */
    'tiro.user.home.financial.cashloan': boolean;
    /** EMI cards are shown. */
    'tiro.user.home.financial.emi': boolean;
    /** Lumar credit lines are shown. */
    'tiro.user.home.financial.lumar': boolean;
    /** Loans for goods are shown. */
    'tiro.user.home.financial.posloan': boolean;
    /** In their earlier look, EMI cards lead to what the contract says, and to its documents. */
    us_12343_account_contractual_documents: boolean;
    /** Cash loans are shown from the signature on. */
    us_16050_cashloan_signed_state: boolean;
    /** Lumar credit lines are shown from the signature on. */
    us_16943_lumar_signed_state: boolean;
    /** The papers of a purchase by EMI card can be sent by e-mail from their list. */
    us_1823_emi_contract_detail_email: boolean;
    /** EMI cards are shown from the signature on. */
    us_18838_emi_signed_state: boolean;
    /** Loans for goods are shown from the signature on. */
    us_22677_posloan_signed_state: boolean;
    /** EMI cards have monthly statements. */
    us_24967_monthly_statements: boolean;
    /** Contracts can be sent by e-mail. */
    us_32447_contract_document_email: boolean;
    /** A note explains what the amounts of a loan include. */
    us_33583_cel_display_i_note: boolean;
    /** Loans are paid back by the packages for repayment, not by the older choice of a gateway. */
    us_34025_new_repayment: boolean;
    /** Credit cards are shown. */
    us_36888_homepage_credit_card: boolean;
    /** Vastro credit lines are shown. */
    us_38590_homepage_vastro: boolean;
    /** Purchases by credit card can be spread over instalments. */
    us_40036_credit_card_convert_transaction_2_ip: boolean;
    /** The page of a Vastro credit line has shortcuts, each with a flag of its own. */
    us_41552_vastro_action_belt: boolean;
    /** One of them leads to what the contract says, and to its documents. */
    us_41552_vastro_details_and_documents: boolean;
    /** Purchases by credit card that are paid in instalments are told apart. */
    us_41665_credit_card_flexible_installments: boolean;
    /** The payment of a credit card can be put into the customer's calendar. */
    us_50819_credit_card_reminder: boolean;
    /** What is due is told apart by what it is for. */
    us_53065_payment_split: boolean;
    /** Purchases that are paid later can be paid back before their time. */
    us_53651_bnpl_early_repayment: boolean;
    /** EMI cards open in their newer look. */
    us_55176_pellor_redesign: boolean;
    /** Instalments that the lender gives away are marked. */
    us_55993_gift_payment: boolean;
    /** Contracts that were sold are shown too. */
    us_57001_contract_sold_filter: boolean;
    /** Products are asked for again after so many minutes. */
    us_58686_homeRefreshTimer: string;
    /** New customers read what a Vastro credit line is for, before they see theirs. */
    us_58856_vastro_intro: boolean;
    /** A shortcut of Vastro leads to the help centre. */
    us_60368_vastro_help_center: boolean;
    /** A shortcut of Vastro leads to the monthly bills. */
    us_60368_vastro_montly_statements: boolean;
    /** A shortcut of Vastro puts the next payment into the customer's calendar. */
    us_60368_vastro_payment_reminder: boolean;
    /** A shortcut of Vastro leads to all transactions. */
    us_60368_vastro_transaction_history: boolean;
    /** Buy-now-pay-later accounts are shown. */
    us_64034_homepage_bnpl: boolean;
    /** Customers who have just signed can ask for their contract again. */
    us_67821_pending_actions_manual_refresh: boolean;
    /** Buy-now-pay-later accounts have monthly statements. */
    us_67899_bnpl_statements: boolean;
    /** Pay-later accounts are shown. */
    us_74797_homepage_pay_later: boolean;
    /** What is paid in instalments by credit card is read from the list of plans. */
    us_76531_credit_card_installments_list: boolean;
    /** The older cards of products are not shown. */
    us_77418_hide_old_loan_cards: boolean;
    /** Reminders in the calendar name the loan. */
    us_88647_calendar_event_name: boolean;
    /** A replaced credit card can't be activated in the app. */
    us_93114_cc_disable_activation_active: boolean;
    /** A new credit card can't be activated in the app. */
    us_93114_cc_disable_activation_inactive: boolean;
    /** A renewed credit card can't be activated in the app. */
    us_93114_cc_disable_activation_renewal: boolean;
  }
}

export {};
