/*
 * Maps each purpose of a one-time code to the analytics category of its events. Several purposes
 * may share a category: both registrations and `usernameVerificationTiro` count as
 * `account_creation_otp`. `satisfies` rejects a key that is neither an API request type nor one of
 * the three local ones, while `Partial` allows API types to be left out.
 */
import type { OtpRequestType as ApiRequestType } from 'mobilecommonapi';

/** For these, the back-end is not told the purpose of a code. */
type Untold = 'riskBasedPricing' | 'signatureEService' | 'signatureContract';

/** What a one-time code is for, and the category that its analytics events go under. */
export const otpEventCategories = {
  registrationTiro: 'account_creation_otp',
  registrationNolva: 'account_creation_otp',
  emiPurchase: 'emi_purchase_otp',
  loanOrigination: 'loan_origination_otp',
  signatureEService: 'loan_originatation_eservice_otp',
  signatureContract: 'loan_originatation_contract_otp',
  riskBasedPricing: 'risk_based_pricing_otp',
  changePasswordTiro: 'forgot_password_otp',
  forgotUsernameTiro: 'forgot_username_otp',
  changePhoneTiro: 'change_phone_number_otp',
  changeEmailTiro: 'change_email_otp',
  usernameVerificationTiro: 'account_creation_otp',
  loginTiro: 'account_login_otp',
  unblockAccountTiro: 'unblock_account_otp',
  cardActivation: 'credit_card_activation_otp',
  cardReplacement: 'credit_card_replacement_otp',
  cardBlock: 'credit_card_block_otp',
  cardUnblock: 'credit_card_unblock_otp',
  cardOnEcommerce: 'credit_card_on_ecom_otp',
  cardOffEcommerce: 'credit_card_off_ecom_otp',
  cardPinChange: 'credit_card_change_pin_otp',
  cardRedeemReward: 'credit_card_redeem_loyalty_otp',
  cardPanView: 'credit_card_view_pan_otp',
  cardInstallmentConvert: 'credit_card_installment_convert_otp',
  transferBackEpp: 'credit_card_cancel_epp_otp',
  contractSignature: 'contract_signature_otp',
  ipManipulation: 'ip_manipulation_otp',
  lumarWithdrawal: 'lumar_withdrawal_otp',
  setCardLimit: 'credit_card_set_card_limits_otp',
} as const satisfies Partial<Record<ApiRequestType | Untold, string>>;

/**
 * Taken from the keys of the table, so a new purpose is added there together with its category.
 * That way a lookup by request type finds an entry for every value of this type.
 */
export type OtpRequestType = keyof typeof otpEventCategories;
