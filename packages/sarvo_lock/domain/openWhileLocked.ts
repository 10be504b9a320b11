import type { PackageScreen } from 'sarvo_core';
import { OtpScreenType } from 'sarvo_otp';
import { SharedScreens } from 'sarvo_shared';
import { AuthScreens, IdentificationScreens, RecoveryScreens } from 'tiro_auth';
import { Screens } from 'tiro_domain';

/**
 * The screens that a locked-out customer may open: the ways back into an account, or out of it, and help. Not the
 * chat, which shows what was written before.
 */
export const openWhileLocked: readonly PackageScreen[] = [
  AuthScreens.LogoutScreen,
  AuthScreens.LogoutIndicationScreen,

  AuthScreens.ForgotUsernamePhoneScreen,
  AuthScreens.PinPassRecoveryEntryScreen,
  AuthScreens.UnblockAccountEntryScreen,
  ...Object.values(RecoveryScreens),
  OtpScreenType,

  AuthScreens.AuthenticationInitialScreen,
  AuthScreens.AuthLandingScreen,
  AuthScreens.PhoneIdentificationScreen,
  AuthScreens.LoginPinScreen,
  AuthScreens.Login2ndIdScreen,
  AuthScreens.Authentication2ndIdentifierScreen,
  AuthScreens.AuthenticateVerificationScreen,
  ...Object.values(IdentificationScreens),
  AuthScreens.RegistrationSecondIdNonVindarScreen,
  AuthScreens.RegistrationSetPasswordScreen,

  Screens.ContactUsScreen,
  Screens.FixedDocumentScreen,
  Screens.WebViewScreen,
  SharedScreens.AppForceUpdateScreen,
];

/**
 * Those of them that no way back begins with. Right above the lock screen, they belong to something that the customer
 * began before, and that the lender was slow to answer.
 */
export const laterSteps: readonly PackageScreen[] = [
  OtpScreenType,
  RecoveryScreens.ChangePhoneNewPhoneScreen,
];
