// Each group of endpoints has a file of its own, with its models: `import { … } from 'identityapi/user'`.
export { AuthenticationApi } from './authentication.ts';
export { ChangePhoneNumberApi } from './changePhone.ts';
export { TIROUserOtpPhoneVerificationV2Api } from './oneTimeCodes.ts';
export { TiroVindarIdentifierPairingControllerV2Api } from './pairing.ts';
export {
  TIROPasswordResetV2Api,
  TIROUnblockAccountApi,
  TIROUserForgotUsernameApi,
  TIROUserSecondIdentifiersApi,
} from './recovery.ts';
export { ChangeEmailApi, TIROSignUpV5Api } from './signUp.ts';
export { TokenApi } from './token.ts';
export { UserApi } from './user.ts';
export { UsernameVerificationSessionApi, UsernameVerificationV2Api } from './usernameVerification.ts';
