import type { SarvoEvent } from 'sarvo_shared_core';

const verification = 'loan_origination_account_verification';
const signature = 'external_signature_account_verification';
const cameraPermission = ['view', signature, 'popup_camera_permissions'] as const;

/** Action, category and label of what customers do in steps that applications and signatures share. */
export const sharedLoanEvents = {
  externalSignatureCameraPermissionClick: ['click', signature, 'popup_camera_permissions_view'],
  externalSignatureCameraPermissionView: cameraPermission,
  externalSignatureIdCardClick: ['click', signature, 'id_card_take_photo'],
  externalSignatureSelfieClick: ['click', signature, 'selfie_take_photo'],
  loanOriginationAccountVerificationContinueClick: ['click', verification, 'continue'],
  loanOriginationAccountVerificationHousingType: [
    'click',
    verification,
    `${verification}_housing_type_details`,
  ],
  loanOriginationAccountVerificationIncome: ['click', verification, `${verification}_income_information`],
  loanOriginationAccountVerificationPersonalInformation: [
    'click',
    verification,
    `${verification}_personal_information_details`,
  ],
  loanOriginationAccountVerificationView: ['view', 'screen_view', verification],
  loanOriginationAdditionalDocumentsClick: ['click', 'loan_origination_additional_documents', 'confirm'],
  loanOriginationIdCardPagePermissionsView: [
    'view',
    'screen_view',
    'loan_origination_id_card_page_permissions',
  ],
  loanOriginationIdentificationRequiredClick: [
    'click',
    'loan_origination_identification_required',
    'continue',
  ],
  loanOriginationLoadingScreenGoToHomepageClick: [
    'click',
    'loan_origination_loading_screen',
    'go_to_homepage',
  ],
  loanOriginationLoadingScreenView: ['view', 'screen_view', 'loan_origination_loading_screen'],
  loanOriginationOtpPhoneVerificationFilledEnter: [
    'enter',
    'loan_origination_otp_phone_verification',
    'filled',
  ],
  loanOriginationPersonalInformationIdCardClick: ['click', 'loan_origination_application_form', 'id_card'],
  loanOriginationPersonalInformationSelfieClick: ['click', 'loan_origination_application_form', 'selfie'],
  loanOriginationQrCodeGoToHomePage: ['click', 'loan_origination_qr_code', 'go_to_homepage'],
  loanOriginationQrCodeGoToPartnerStores: [
    'click',
    'loan_origination_view_partner_stores',
    'view_partner_stores',
  ],
  loanOriginationSelfiePageView: ['view', 'screen_view', 'loan_origination_selfie_page'],
} as const satisfies Partial<Record<SarvoEvent, readonly [action: string, category: string, label: string]>>;
