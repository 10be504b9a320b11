import { type ApiClient, defineApi, model, oneOf, post, required, type TypeOf, text } from 'sarvo_api';

/** What a one-time code is for. */
export const OtpRequestType = oneOf(
  'registrationTiro',
  'emiPurchase',
  'loanOrigination',
  'changePasswordTiro',
  'forgotUsernameTiro',
  'changePhoneTiro',
  'usernameVerificationTiro',
  'loginTiro',
  'unblockAccountTiro',
  'cardActivation',
  'cardReplacement',
  'cardUnblock',
  'cardOnEcommerce',
  'cardOffEcommerce',
  'cardPinChange',
  'cardRedeemReward',
  'cardBlock',
  'cardPanView',
  'cardInstallmentConvert',
  'transferBackEpp',
  'changeEmailTiro',
  'contractSignature',
  'ipManipulation',
  'lumarWithdrawal',
  'loanOriginationEmail',
  'setCardLimit',
);
export type OtpRequestType = TypeOf<typeof OtpRequestType>;

/** Prepares a code for someone whose phone number the app doesn't know. */
export const TIROUserOtpPhoneVerificationV2Api = defineApi('TIROUserOtpPhoneVerificationV2Api', {
  tiroV2UsersPrepareOtpPost: post('/tiro/v2/users/prepare-otp', {
    body: model({ username: required(text), otpType: required(OtpRequestType) }),
    reply: model({
      /** Of the one-time code. */
      sessionId: text,
      phoneNumber: text,
    }),
  }),
});
export type TIROUserOtpPhoneVerificationV2Api = ApiClient<typeof TIROUserOtpPhoneVerificationV2Api>;
