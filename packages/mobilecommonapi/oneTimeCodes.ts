/*
 * Describes the calls that send a one-time code and check it. A generate call replies with a
 * `sessionId`, which goes into the validate call together with the code; a `validationToken` in
 * that reply means success. Both replies share the fields on validity, remaining attempts and
 * locking.
 */
import {
  type ApiClient,
  dateTime,
  defineApi,
  integer,
  model,
  oneOf,
  post,
  type TypeOf,
  text,
} from 'sarvo_api';

/**
 * The constant checks values at run time, and the type of the same name is derived from it, so a
 * value added here reaches both.
 */
export const OtpRecipientType = oneOf('sessionId', 'phoneNumber', 'email');
export type OtpRecipientType = TypeOf<typeof OtpRecipientType>;

/** What a one-time code is for. */
export const OtpRequestType = oneOf(
  'registrationTiro',
  'registrationNolva',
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

/**
 * Spread into both reply models below, so a change here alters what generating and validating
 * read.
 */
const attempts = {
  validTo: dateTime,
  validPeriodInSeconds: integer,
  remainingAttempts: integer,
  remainingResendAttempts: integer,
  lockedUntil: dateTime,
  lockedPeriodInSeconds: integer,
};

/** Also the body of a refusal: `lockedUntil` says how long the recipient gets no more codes. */
const GenerateOtpResponse = model({ sessionId: text, ...attempts });

/** Without a `validationToken` the code was wrong or too old. */
const ValidateOtpResponse = model({ sessionId: text, validationToken: text, ...attempts });

/**
 * Fields without a value may be left out by the caller and are sent as null: a request with only
 * `recipient` and `recipientType` goes out with `otpType` null. In a reply, an absent
 * `lockedUntil` reads as undefined.
 */
export const OTPv2Api = defineApi('OTPv2Api', 'mc_api_zud', {
  commonOtpV2GeneratePost: post('/common/otp/v2/generate', {
    body: model({
      /** A session, phone number or e-mail address. */
      recipient: text,
      recipientType: OtpRecipientType,
      otpType: OtpRequestType,
    }),
    reply: GenerateOtpResponse,
  }),
  commonOtpV2GenerateWithEvaluatePost: post('/common/otp/v2/generate-with-evaluate', {
    body: model({ recipient: text, processType: text }),
    reply: GenerateOtpResponse,
  }),
  commonOtpV2ValidatePost: post('/common/otp/v2/validate', {
    body: model({ sessionId: text, code: text, secret: text }),
    reply: ValidateOtpResponse,
  }),
});
export type OTPv2Api = ApiClient<typeof OTPv2Api>;
