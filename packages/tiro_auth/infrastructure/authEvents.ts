import type { UserSecondIdType } from 'identityapi/common';
import { type EventOf, eventTable } from 'tiro_tracking';

/** What customers do on their way into an account and out of it. "{id}" is the second identifier that they prove. */
export const authEvents = eventTable({
  '{screen}': { authOnNoAccessToPhoneClick: 'no_access_to_phone' },
  account_login: {
    authAccountLoginScreenOnLoginClick: 'login',
    authAccountLoginScreenOnForgotUserPasswordClick: 'forgot_username_or_password',
    authAccountLoginScreenOnCreateAccountClick: 'create_account',
    authAccountLoginScreenOnContinueAsGuestClick: 'continue_as_guest',
  },
  unlock_screen: {
    authUnlockScreenOnBiometricsLoginClick: 'biometrics_login',
    authUnlockScreenOnSwitchUserClick: 'switch_user',
  },
  account_creation_setup_pin: {
    authAccountCreationSetupPinOnReenterPinEvent: ['enter', 'reenter_pin'],
    authAccountCreationSetupPinOnUnqualifiedPinImpression: ['view', 'unqualified_pin'],
  },
  account_creation_setup_password: {
    authAccountCreationSetupPasswordOnUnqualifiedPassword: ['view', 'unqualified_password'],
    authAccountCreationSetupPasswordOnMismatchPasswordImpression: ['view', 'mismatch_password'],
    authAccountCreationSetupPasswordOnRetypePasswordEvent: ['enter', 'retype_password'],
  },
  account_creation_verify_customer: {
    authAccountCreationVerifyCustomerOnNotCustomerClick: 'not_customer',
    authAccountCreationVerifyCustomerOnContinueClick: 'continue',
    authAccountCreationVerifyCustomerOnContractNumberClick: 'contract_number',
    authAccountCreationVerifyCustomerOnIdNumberClick: 'id_number',
  },
  account_creation_second_identifier: {
    accountCreationSecondIdentifierConfirmClick: 'confirm',
    accountCreationSecondIdentifierBackButtonClick: 'back_button',
    accountCreationSecondIdentifierSecondIdEnter: ['enter', '{id}'],
    accountCreationSecondIdentifierIAmNotQziCustomerClick: 'i_am_not_qzi_customer',
    accountCreationSecondIdentifierOverlay2ndIdInvalidCredentialsView: [
      'view',
      'overlay_{id}_invalid_credentials',
    ],
    accountCreationSecondIdentifierOverlay2ndIdTryAgainClick: 'overlay_{id}_try_again',
    accountCreationSecondIdentifierOverlay2ndIdContactTarvelClick: 'overlay_{id}_contact_tarvel',
  },
  login_2nd_id: {
    login2ndIdConfirmClick: 'confirm',
    login2ndIdBackButtonClick: 'back_button',
    login2ndIdSecondIdEnter: ['enter', '{id}'],
    login2ndIdIAmNotQziCustomerClick: 'i_am_not_qzi_customer',
    login2ndIdOverlay2ndIdInvalidCredentialsView: ['view', 'overlay_{id}_invalid_credentials'],
    login2ndIdOverlay2ndIdOkGotItClick: 'overlay_{id}_ok_got_it',
  },
  forgot_pin_enter_phone_number: {
    authForgotPinEnterPhoneNumberOnGoBackClick: 'go_back',
    authForgotPinEnterPhoneNumberOnContinueClick: 'continue',
  },
  forgot_pin_second_identifier: {
    authForgotPinSecondIdentifierrOnGoBackClick: 'go_back',
    authForgotPinSecondIdentifierrOnConfirmClick: 'confirm',
  },
  forgot_pin_reset_pin: {
    authForgotPinResetPinOnCriteriaViolationView: ['view', 'criteria_violation'],
  },
  forgot_pin_success_pin_reset: {
    authForgotPinSuccessPinResetOnContinueToHomepageClick: 'continue_to_homepage',
  },
  forgot_password_enter_username: {
    authForgotPasswordEnterUsernameOnGoBackClick: 'go_back',
    authForgotPasswordEnterUsernameOnContinueClick: 'continue',
  },
  forgot_password_second_identifier: {
    authForgotPasswordSecondIdentifierOnGoBackClick: 'go_back',
    authForgotPasswordSecondIdentifierOnConfirmClick: 'confirm',
  },
  forgot_password_reset_pass: {
    authForgotPasswordResetPassOnGoBackClick: 'go_back',
    authForgotPasswordResetPassOnConfirmClick: 'confirm',
  },
  forgot_password_success_pass_reset: {
    authForgotPasswordSuccessPassResetOnContinueToHomepageClick: 'continue_to_homepage',
  },
  forgot_username_enter_phone_number: {
    authForgotUsernameEnterPhoneNumberOnGoBackClick: 'go_back',
    authForgotUsernameEnterPhoneNumberOnContinueClick: 'continue',
  },
  forgot_username_second_identifier: {
    authForgotUsernameSecondIdentifierOnGoBackClick: 'go_back',
    authForgotUsernameSecondIdentifierOnConfirmClick: 'confirm',
  },
  forgot_username_success_phone_number_reminded: {
    authForgotUsernameSuccessPhoneNumberRemindedContinueToLoginClick: 'continue_to_login',
  },
  change_phone_number_enter_username: {
    authChangePhoneNumberEnterUsernameOnGoBackClick: 'go_back',
    authChangePhoneNumberEnterUsernameOnContinueClick: 'continue_to_login',
  },
  change_phone_number_enter_current_number: {
    authChangePhoneNumberEnterCurrentNumberOnGoBackClick: 'go_back',
    authChangePhoneNumberEnterCurrentNumberOnContinueClick: 'continue_to_login',
  },
  change_phone_number_enter_pass: {
    authChangePhoneNumberEnterPassOnGoBackClick: 'go_back',
    authChangePhoneNumberEnterPassOnConfirmClick: 'confirm',
    authChangePhoneNumberEnterPassErrorTrackIncorrectDialogView: ['view', 'error_incorrect_pass'],
    authChangePhoneNumberEnterPassErrorIncorrectPassAccountPermBlockedView: [
      'view',
      'error_incorrect_pass_account_perm_blocked',
    ],
    authChangePhoneNumberEnterPassErrorIncorrectPassAccountTempBlockedView: [
      'view',
      'error_incorrect_pass_account_temp_blocked',
    ],
  },
  change_phone_number_second_identifier: {
    authChangePhoneNumberSecondIdentifierOnGoBackClick: 'go_back',
    authChangePhoneNumberSecondIdentifierOnConfirmClick: 'confirm',
  },
  change_phone_number_enter_new_number: {
    authChangePhoneNumberEnterNewNumberOnGoBackClick: 'go_back',
    authChangePhoneNumberEnterNewNumberOnContinueClick: 'continue',
  },
  change_password_screen: {
    authChangePasswordScreenOnConfirmClick: 'confirm',
  },
  unblock_account_screen: {
    authUnblockAccountScreenOnBackClick: 'go_back',
    authUnblockAccountScreenOnContinue: 'continue',
  },
  unblock_account_otp_screen: {
    authUnblockAccountOtpScreenOnBackClick: 'otp_screen_go_back',
  },
  unblock_account_verification: {
    authUnblockAccountVerificationScreenOnGoBackClick: 'verification_screen_go_back',
    authUnblockAccountVerificationScreenOnConfirmClick: 'verification_screen_confirm',
  },
  account_unblocked_screen: {
    authAccountUnblockedScreenOnLoginClick: 'login',
    authAccountUnblockedScreenOnForgotPinClick: 'forgot_pin',
    authAccountUnblockedScreenOnForgotPasswordClick: 'forgot_password',
  },
});
export type AuthEvent = EventOf<typeof authEvents>;

/** As analytics call them. */
export const secondIds: Readonly<Record<UserSecondIdType, string>> = {
  none: 'none',
  dateOfBirth: 'DOB',
  email: 'email',
  pan: 'PAN',
  loanAccount: 'loan_contract_number',
  idCard: 'id_card',
  ktp: 'ktp',
  selfie: 'selfie',
};
