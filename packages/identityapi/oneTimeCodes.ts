import { OtpRequestType } from 'mobilecommonapi';
import { type ApiClient, defineApi, model, post, required, text } from 'sarvo_api';

/** Prepares a code for someone whose phone number the app doesn't know. */
export const TIROUserOtpPhoneVerificationV2Api = defineApi(
  'TIROUserOtpPhoneVerificationV2Api',
  'identity_api_zud',
  {
    tiroV2UsersPrepareOtpPost: post('/tiro/v2/users/prepare-otp', {
      body: model({ username: required(text), otpType: required(OtpRequestType) }),
      reply: model({
        /** Has the code sent, as the recipient. */
        sessionId: text,
        phoneNumber: text,
      }),
    }),
  },
);
export type TIROUserOtpPhoneVerificationV2Api = ApiClient<typeof TIROUserOtpPhoneVerificationV2Api>;
