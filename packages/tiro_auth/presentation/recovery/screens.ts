export { ChangePasswordSetPasswordScreen } from '../changePassword/ChangePasswordSetPasswordScreen.tsx';
export { ChangePhoneEntryScreen } from '../phoneChange/ChangePhoneEntryScreen.tsx';
export { ChangePhoneNewPhoneScreen } from '../phoneChange/ChangePhoneNewPhoneScreen.tsx';
export { ChangePhonePinScreen } from '../phoneChange/ChangePhonePinScreen.tsx';
export { ChangePhoneFailScreen, ChangePhoneSuccessScreen } from '../phoneChange/ChangePhoneResultScreens.tsx';
export {
  ChangePhone2ndIdScreen,
  ForgotUsername2ndIdScreen,
  Login2ndIdScreen,
  PinPassRecovery2ndIdScreen,
  UnblockAccount2ndIdScreen,
} from '../secondId/secondIdScreens.ts';
export { PinPassRecoveryEntryScreen, UnblockAccountEntryScreen } from './entryScreens.tsx';
export { ForgotUsernamePhoneScreen } from './ForgotUsernamePhoneScreen.tsx';
export { ForgotUsernameUsernameGeneratorScreen } from './ForgotUsernameUsernameGeneratorScreen.tsx';
export { PasswordRecoverySetPasswordScreen } from './PasswordRecoverySetPasswordScreen.tsx';
export { PinPassRecoverySuccessScreen } from './PinPassRecoverySuccessScreen.tsx';
export { UnblockAccountSuccessScreen } from './UnblockAccountSuccessScreen.tsx';
