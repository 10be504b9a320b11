import { eventTable } from 'tiro_tracking';

/**
 * What analytics hear of cards and their points, each with the card contract's number. Of screens, only a delivery's have
 * it.
 */
export const cardEvents = eventTable(
  {
    credit_card_dashboard: {
      creditCardManageCardsClick: 'manage_cards',
      creditCardDashboardClickViewAllCard: 'view_all_card',
      creditCardDashboardClickSpecificCard: 'specific_card',
      creditCardDashboardClickViewLoyaltyPoints: 'view_loyalty_points',
    },
    credit_card_manage_card: {
      creditCardManageCardClickActivateCard: 'activate_card',
      creditCardManageCardClickCardDelivery: 'track_credit_card_delivery',
      creditCardManageCardClickCardReplacement: 'card_replacement',
      creditCardManageCardClickIssuePhysicalCard: 'issue_physical_card',
      creditCardManageCardClickChangePin: 'change_pin',
      creditCardEnableInternationalCardUsage: 'enable_international_card_usage',
      creditCardManageCardClickBlockCard: 'block_card',
      creditCardManageCardViewBlockCardSuccess: ['view', 'block_card_success'],
      creditCardManageCardViewBlockCardError: ['view', 'block_card_error'],
      creditCardManageCardClickUnblockCard: 'unblock_card',
      creditCardManageCardViewUnblockCardSuccess: ['view', 'unblock_card_success'],
      creditCardManageCardViewUnblockCardError: ['view', 'unblock_card_error'],
      creditCardManageCardClickEnableEcom: 'enable_ecom',
      creditCardManageCardViewEnableEcomSuccess: ['view', 'enable_ecom_success'],
      creditCardManageCardViewEnableEcomError: ['view', 'enable_ecom_error'],
      creditCardManageCardClickDisableEcom: 'disable_ecom',
      creditCardManageCardViewDisableEcomSuccess: ['view', 'disable_ecom_success'],
      creditCardManageCardViewDisableEcomError: ['view', 'disable_ecom_error'],
      creditCardManageCardClickViewPanCvv: 'view_pan_cvv',
      creditCardManageCardViewPanCvvError: ['view', 'view_pan_cvv_error'],
      creditCardManageCardClickCopyPan: 'copy_pan',
      creditCardManageCardClickCopyCvv: 'copy_cvv',
    },
    credit_card_activation_intro: {
      creditCardActivationIntroScreenContinueClick: 'continue',
      creditCardActivationIntroScreenGoBackClick: 'back',
    },
    credit_card_activation_enter_last_digits: {
      creditCardActivationEnterLastDigitsViewEnterLastDigitsError: ['view', 'enter_last_digits_error'],
      creditCardActivationEnterLast4DigitsCallCustomerServiceClick: 'call_customer_service',
      creditCardActivationEnterLast4DigitsGoBackClick: 'back',
    },
    credit_card_activation_success: {
      creditCardActivationSuccessClickSetUpPin: 'set_up_pin',
      creditCardActivationSuccessEnableInternationalCardUsage: 'enable_international_card_usage',
    },
    credit_card_pin_change_success: {
      creditCardPinChangeBackToHomeClick: 'back_to_homepage',
      creditCardPinChangeSuccessEnableInternationalCardUsage: 'enable_international_card_usage',
    },
    credit_card_loyalty_dashboard: {
      creditCardLoyaltyDashboardClickLearnMore: 'learn_more',
      creditCardLoyaltyDashboardClickRedeemPoints: 'redeem_points',
      creditCardLoyaltyDashboardClickViewRedeemedPoints: 'view_redeemed_points',
      creditCardLoyaltyDashboardClickViewEarnedPoints: 'view_earned_points',
    },
    screen_view: {
      screenViewCreditCardLoyaltyRedeemPointsError: ['view', 'credit_card_loyalty_redeem_points_error'],
      screenViewCreditCardPinChangeError: ['view', 'credit_card_pin_change_error'],
      screenViewCreditCardReplacementError: ['view', 'credit_card_replacement_error'],
      screenViewCreditCardIssuanceError: ['view', 'credit_card_issuance_error'],
    },
    enable_international_card_usage_intro: {
      enableInternationalCardUsageIntroBack: 'back',
      creditCardEnableViaVideoCall: 'enable_via_video_call',
      creditCardPopUpOutOfWorkingShift: ['view', 'pop_up_out_of_working_shift'],
    },
    guidance_before_video_kyc: {
      creditCardCir17GuidelinesContinue: 'continue',
      guidelinesBeforeVideoKycBack: 'back',
    },
    after_video_kyc_error_encountered: {
      creditCardCir17ErrorEncounteredChatWithUs: 'chat_with_us',
    },
    delivery_tracking_details_returned_QZ_successfully: {
      creditCardReturnedQZSuccessfullyClickChatWithUs: 'chat_with_us',
      creditCardReturnedQZSuccessfullyClickDeliveryNote: 'delivery_note',
      creditCardReturnedQZSuccessfullyClickCopyTrackingNumber: 'copy_tracking_number',
    },
    delivery_tracking_details_returned_QZ_unsuccessfully: {
      creditCardReturnedQZUnsuccessfullyClickChatWithUs: 'chat_with_us',
      creditCardReturnedQZUnsuccessfullyClickDeliveryNote: 'delivery_note',
      creditCardReturnedQZUnsuccessfullyClickCopyTrackingNumber: 'copy_tracking_number',
    },
    delivery_tracking_details_delivered_successfully: {
      creditCardDeliveredSuccessfullyClickChatWithUs: 'chat_with_us',
      creditCardDeliveredSuccessfullyClickDeliveryNote: 'delivery_note',
      creditCardDeliveredSuccessfullyClickActivateNow: 'activate_now',
    },
    delivery_tracking_details_delivered_unsuccessfully: {
      creditCardDeliveredUnsuccessfullyClickChatWithUs: 'chat_with_us',
      creditCardDeliveredUnsuccessfullyClickDeliveryNote: 'delivery_note',
      creditCardDeliveredUnsuccessfullyClickCopyTrackingNumber: 'copy_tracking_number',
    },
    delivery_tracking_details_ready_for_delivery: {
      creditCardReadyForDeliveryClickChatWithUs: 'chat_with_us',
      creditCardReadyForDeliveryClickDeliveryNote: 'delivery_note',
      creditCardReadyForDeliveryClickCopyTrackingNumber: 'copy_tracking_number',
    },
    delivery_tracking_details_not_ready_to_deliver: {
      creditCardNotReadyToDeliverClickChatWithUs: 'chat_with_us',
    },
  },
  { tells: ['Prop_user_type'] },
);
