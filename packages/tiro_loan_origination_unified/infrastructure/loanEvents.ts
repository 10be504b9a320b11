/*
 * Holds the analytics vocabulary of the loan journey as data: categories, the events in each, and
 * the screens. An event's row is either a bare label, which is sent as a click, or a pair of
 * action and label. loanTracking hands the table to trackingOf and supplies the texts for the
 * placeholders, which may stand in a label or, as in the last category, in the category itself.
 * Callers pass the event name without its category, so a name should stand in one category alone.
 * When a screen is tracked, the small map at the end decides whether a view event goes out before
 * it.
 */
import { type EventOf, eventTable } from 'tiro_tracking';

/**
 * What customers do on their way to a loan. "{name}" stands for what the customer chose or saw, and "{offer}" for
 * that with whether the lender knows them.
 */
export const loanEvents = eventTable(
  {
    screen_view: {
      loanOriginationApplicationFormView: ['view', 'loan_origination_application_form'],
      loanOriginationOfferMenuView: ['view', 'loan_origination_offer_menu'],
      loanOriginationProductDisplayView: ['view', 'loan_origination_product_display'],
    },
    home_dashboard: {
      loanOriginationScoringBannerImpression: ['view', 'scoring_banner_impression'],
      loanOriginationScoringBannerClick: 'scoring_banner_click',
      loanOriginationProductBannerImpression: ['view', 'product_banner_impression'],
      loanOriginationProspectBannerImpression: ['view', 'prospect_banner_impression'],
      loanOriginationAnonymousBannerImpression: ['view', 'anonymous_banner_impression'],
      loanOriginationProductBannerClick: 'product_banner_click',
      loanOriginationProspectBannerClick: 'prospect_banner_click',
      loanOriginationAnonymousBannerClick: 'anonymous_banner_click',
      loanOriginationLoanDashboardOfferBannerImpression: ['view', 'special_loan_offer_{offer}'],
      loanOriginationLoanDashboardOfferBannerClick: 'special_loan_offer_{offer}',
    },
    loan_dashboard: {
      loanOriginationLoanDashboardScoringBannerImpression: ['view', 'scoring_banner_impression'],
      loanOriginationLoanDashboardScoringBannerClick: 'scoring_banner_click',
      loanOriginationLoanDashboardProductBannerImpression: ['view', 'product_banner_impression'],
      loanOriginationLoanDashboardProspectBannerImpression: ['view', 'prospect_banner_impression'],
      loanOriginationLoanDashboardAnonymousBannerImpression: ['view', 'anonymous_banner_impression'],
      loanOriginationHardcodedBnplBannerImpression: ['view', 'bnpl_banner_impression'],
      loanOriginationLoanDashboardProductBannerClick: 'product_banner_click',
      loanOriginationLoanDashboardProspectBannerClick: 'prospect_banner_click',
      loanOriginationLoanDashboardAnonymousBannerClick: 'anonymous_banner_click',
      loanOriginationHardcodedBnplBannerClick: 'bnpl_banner_click',
    },
    loan_origination_application_form: {
      loanOriginationApplicationFormClick: 'submit_for_approval',
      loanOriginationApplicationFormClickBack: 'back_button',
      loanOriginationApplicationFormClickEdit: ['edit', '{name}'],
    },
    loan_origination_application_rejected: {
      loanOriginationApplicationRejectedClick: 'go_to_homepage',
    },
    loan_origination_confirm_action: {
      loanOriginationConfirmActionSwitchOfferClick: 'switch_offer',
      loanOriginationConfirmActionFinishCurrentClick: 'finish_current',
    },
    loan_origination_contact_reference: {
      loanOriginationContactReferenceClick: 'confirm',
    },
    loan_origination_critical_illness: {
      loanOriginationCriticalIllnessContinueClick: 'confirm',
    },
    loan_origination_data_processing: {
      loanOriginationProcessingContinueLater: 'continue_later',
    },
    loan_origination_disbursement_method: {
      loanOriginationDisbursementMethodClick: 'confirm',
    },
    loan_origination_education_level: {
      loanOriginationEducationLevelClick: 'confirm',
      loanOriginationEducationLevelBackClick: 'back_button',
    },
    loan_origination_entrustment_notice: {
      loanOriginationEntrustmentNoticeGoToHomepageClick: 'go_to_homepage',
      loanOriginationEntrustmentNoticeCallUsNowClick: 'call_us_now',
    },
    loan_origination_home_contents: {
      loanOriginationHomeConsentnContinueClick: 'confirm',
    },
    loan_origination_housing_info: {
      loanOriginationHousingSelect: 'housing_{name}',
      loanOriginationHousingClick: 'confirm',
      loanOriginationHousingBackClicked: 'back_button',
    },
    loan_origination_income_information: {
      loanOriginationIncomeInformationConfirmClick: 'confirm',
      loanOriginationIncomeInformationClickBack: 'back_button',
      loanOriginationIncomeInformationIncomeSet: ['enter', 'income_manual'],
      loanOriginationIncomeInformationOverlayView: ['view', 'creteria_not_matched'],
      loanOriginationIncomeInformationOverlayClick: 'creteria_not_matched_okgotit',
    },
    loan_origination_income_screen: {
      loanOriginationIncomeScreenConfirmClick: 'confirm',
    },
    loan_origination_loan_purpose: {
      loanOriginationLoanPurposeClick: 'confirm',
      loanOriginationLoanPurposeBackClick: 'back_button',
    },
    loan_origination_marital_status: {
      loanOriginationMaritalStatusClick: 'confirm',
    },
    loan_origination_no_offers: {
      loanOriginationNoOffersGoToHomepageClick: 'go_to_homepage',
    },
    loan_origination_occupation_details: {
      loanOriginationOccupationClick: 'confirm',
      loanOriginationOccupationBackClicked: 'back_button',
    },
    loan_origination_offer_expiration: {
      loanOriginationOfferExpirationSelectLoanClick: 'select_loan',
    },
    loan_origination_offer_menu: {
      loanOriginationOfferMenuViewImpression: ['view', 'offer_{name}'],
      loanOriginationOfferMenuViewDetailsClick: 'view_details_{name}',
      loanOriginationOfferMenuBackClick: 'back_button',
    },
    loan_origination_payment_protection: {
      loanOriginationPaymentProtectionContinueClick: 'confirm',
    },
    loan_origination_personal_information: {
      loanOriginationPersonalInformationClick: 'continue',
      loanOriginationPersonalInformationBackClick: 'back_button',
      loanOriginationPersonalInformationMaritalClick: 'martial_status',
      loanOriginationPersonalInformationEnterMotherName: ['enter', 'mother_name'],
      loanOriginationPersonalInformationEnterPhone: ['enter', 'secondary_phone_number'],
    },
    loan_origination_product_calculator: {
      loanOriginationProductCalculatorClick: 'calculator_continue',
      loanOriginationProductCalculatorBackClick: 'back_button',
      loanOriginationProductCalculatorTenureClick: 'tenure',
      loanOriginationProductCalculatorAmountClick: 'loan_amount',
      loanOriginationProductCalculatorVasClicked: 'vas_checked',
      loanOriginationCriticallIllnessDetailClick: 'critical_illness_detail',
      loanOriginationHomeConsentDetailClick: 'home_contents_detail',
      loanOriginationPaymentProtectionDetailClick: 'payment_protection_detail',
    },
    loan_origination_product_display: {
      loanOriginationProductDisplayProductApplyClick: 'product_apply_{name}',
      loanOriginationProductDisplayBackClick: 'back_button',
    },
    loan_origination_referral_code: {
      loanOriginationReferralCodeConfirmClick: 'confirm',
    },
    loan_origination_security_questions: {
      loanOriginationSecurityQuestionsClick: 'confirm',
    },
    loan_origination_statement_channel: {
      loanOriginationStatementChannelClick: 'confirm',
    },
    loan_origination_vas_noteligible: {
      loanOriginationVasNoteligableClick: 'ok',
    },
    loan_origination_vas_popup: {
      loanOriginationVasPopusAdd: 'add_vas',
      loanOriginationVasPopusDecline: 'decline_vas',
    },
    loan_origination_visit_store: {
      loanOriginationPosWaitingClick: 'go_to_homepage',
    },
    'loan_origination_{name}': {
      loanOriginationVasBackClicked: 'back_button',
      loanOriginationVasContinueClick: 'continue',
      loanOriginationVasSelect: ['select', 'vas_selected'],
      loanOriginationVasNotSelect: ['select', 'vas_not_selected'],
    },
  },
  { isOfJourney: true },
);
/**
 * Derived from the table, so a new row there is at once a name that track and screenEvents accept,
 * and a removed or renamed row shows up as a type error where it is still used. The keys are for
 * the code; what analytics receive are the category, action and label, so renaming a key leaves
 * the reported data as it was, while editing a label changes it. For example,
 * loanOriginationHousingSelect with "Own House" is reported as loan_origination_housing_info,
 * click, housing_own_house.
 */
export type LoanTrackingEvent = EventOf<typeof loanEvents>;

/** Steps that are known as screens. */
export type LoanScreen =
  | 'application_form'
  | 'offer_menu'
  | 'product_display'
  | 'application_rejected'
  | 'confirm_action'
  | 'contact_reference'
  | 'critical_illness'
  | 'data_processing_application_form'
  | 'data_processing_income'
  | 'disbursement_method'
  | 'entrustment_notice'
  | 'home_contents'
  | 'income_information'
  | 'income_screen'
  | 'marital_status'
  | 'no_offers'
  | 'offer_expiration'
  | 'payment_protection'
  | 'product_calculator'
  | 'security_questions'
  | 'statement_channel'
  | 'vas_noteligible'
  | 'vas_popup'
  | 'visit_store';

/** Those that are an event besides. */
export const screenEvents: { readonly [S in LoanScreen]?: LoanTrackingEvent } = {
  application_form: 'loanOriginationApplicationFormView',
  offer_menu: 'loanOriginationOfferMenuView',
  product_display: 'loanOriginationProductDisplayView',
};
