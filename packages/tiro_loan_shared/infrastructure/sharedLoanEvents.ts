/*
 * Lists the analytics events of the shared steps, grouped by category. Under a category, the key
 * is the event's name, and the value is its label or a tuple that starts with the action. So
 * `externalSignatureCameraPermissionView` has the action "view" and the label
 * "popup_camera_permissions". TiroLoanSharedTrackingService looks an event up by name alone and
 * gets action, category and label, so a name must not stand under two categories. That is why
 * `posOnMapClick` has a key of its own: the event in its third item is already the key of the
 * booking screen's click.
 */
import { type EventOf, eventTable } from 'tiro_tracking';

/** What analytics call the signature of a contract. */
export const signatureJourney = 'EXTERNAL_SIGNATURE';

/** What customers do in steps that applications and signatures share. */
export const sharedLoanEvents = eventTable(
  {
    external_signature_account_verification: {
      externalSignatureCameraPermissionClick: 'popup_camera_permissions_view',
      externalSignatureCameraPermissionView: ['view', 'popup_camera_permissions'],
      externalSignatureIdCardClick: 'id_card_take_photo',
      externalSignatureSelfieClick: 'selfie_take_photo',
    },
    loan_origination_account_verification: {
      loanOriginationAccountVerificationContinueClick: 'continue',
      loanOriginationAccountVerificationHousingType:
        'loan_origination_account_verification_housing_type_details',
      loanOriginationAccountVerificationIncome: 'loan_origination_account_verification_income_information',
      loanOriginationAccountVerificationPersonalInformation:
        'loan_origination_account_verification_personal_information_details',
    },
    screen_view: {
      loanOriginationAccountVerificationView: ['view', 'loan_origination_account_verification'],
      loanOriginationIdCardPagePermissionsView: ['view', 'loan_origination_id_card_page_permissions'],
      loanOriginationLoadingScreenView: ['view', 'loan_origination_loading_screen'],
      loanOriginationSelfiePageView: ['view', 'loan_origination_selfie_page'],
    },
    loan_origination_additional_documents: {
      loanOriginationAdditionalDocumentsClick: 'confirm',
    },
    loan_origination_identification_required: {
      loanOriginationIdentificationRequiredClick: 'continue',
    },
    loan_origination_loading_screen: {
      loanOriginationLoadingScreenGoToHomepageClick: 'go_to_homepage',
    },
    loan_origination_otp_phone_verification: {
      loanOriginationOtpPhoneVerificationFilledEnter: ['enter', 'filled'],
    },
    loan_origination_application_form: {
      loanOriginationPersonalInformationIdCardClick: 'id_card',
      loanOriginationPersonalInformationSelfieClick: 'selfie',
    },
    loan_origination_qr_code: {
      loanOriginationQrCodeGoToHomePage: 'go_to_homepage',
    },
    loan_origination_view_partner_stores: {
      loanOriginationQrCodeGoToPartnerStores: 'view_partner_stores',
    },
    loan_origination_pos_selection: {
      loanOriginationPosSelectionClick: 'select',
    },
    loan_origination_pos_selection_map: {
      posOnMapClick: ['click', 'select', 'loanOriginationAppointmentBookingClick'],
    },
    loan_origination_appointment_booking: {
      loanOriginationAppointmentBookingClick: 'confirm',
    },
    loan_origination_appointment_confirmation: {
      loanOriginationAppointmentConfirmationClick: 'confirm',
    },
    loan_origination_location_permission: {
      loanOriginationLocationPermissionClick: 'enable_location',
    },
    loan_origination_no_stores: {
      loanOriginationNoStoresClick: 'back_to_homepage',
    },
  },
  { isOfJourney: true },
);
/**
 * Derived from the table, so an event is added or renamed there and the type follows.
 * TiroLoanSharedTrackingService.ts declares a type of the same name from the table's keys;
 * forms.ts passes on this one.
 */
export type SharedLoanEvent = EventOf<typeof sharedLoanEvents>;
