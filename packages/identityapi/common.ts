import { model, oneOf, required, type TypeOf, text, word } from 'sarvo_api';

/** By what a customer can prove who they are, beside the phone number. */
export const UserSecondIdType = oneOf(
  'none',
  'dateOfBirth',
  'email',
  'pan',
  'loanAccount',
  'idCard',
  'ktp',
  'selfie',
);
export type UserSecondIdType = TypeOf<typeof UserSecondIdType>;

/** The second-identifier step of every session that has one. The type "none" has no value. */
export const SecondIdentifierVerificationRequest = model({ type: required(UserSecondIdType), value: text });
export type SecondIdentifierVerificationRequest = TypeOf<typeof SecondIdentifierVerificationRequest>;

export const OtpVerificationRequest = model({
  /** The token that proves the code, not the code. */
  otp: required(text),
});

/** What a new password is sent with that signs its owner in at once. */
export const NewPasswordRequest = model({
  client_id: required(word),
  client_secret: required(text),
  device_id: required(text),
  password: required(text),
});
