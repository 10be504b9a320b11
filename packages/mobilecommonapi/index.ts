export { MessagingApi } from './messaging.ts';
export { OTPv2Api, OtpRecipientType, OtpRequestType } from './oneTimeCodes.ts';
