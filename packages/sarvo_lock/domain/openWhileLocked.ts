import type { PackageScreen } from 'sarvo_core';
import { OtpScreenType } from 'sarvo_otp';
import { SharedScreens } from 'sarvo_shared';
import { AuthScreens, IdentificationScreens, RecoveryScreens } from 'tiro_auth';
import { Screens } from 'tiro_domain';

/** How a session ends, or the installed version. They come by themselves, and show nothing of the customer. */
export const endsWhileLocked: readonly PackageScreen[] = [
  AuthScreens.LogoutScreen,
  AuthScreens.LogoutIndicationScreen,
  AuthScreens.AuthenticationInitialScreen,
  AuthScreens.AuthLandingScreen,
  SharedScreens.AppForceUpdateScreen,
];

/**
 * The screens that the lock screen may lead to beside those: the ways back into an account, and help. Not the chat,
 * which shows what was written before.
 */
export const openWhileLocked: readonly PackageScreen[] = [
  AuthScreens.ForgotUsernamePhoneScreen,
  AuthScreens.PinPassRecoveryEntryScreen,
  AuthScreens.UnblockAccountEntryScreen,
  ...Object.values(RecoveryScreens),
  OtpScreenType,

  AuthScreens.PhoneIdentificationScreen,
  AuthScreens.LoginPinScreen,
  AuthScreens.Login2ndIdScreen,
  AuthScreens.Authentication2ndIdentifierScreen,
  AuthScreens.AuthenticateVerificationScreen,
  ...Object.values(IdentificationScreens),
  AuthScreens.RegistrationSecondIdNonVindarScreen,
  AuthScreens.RegistrationSetPasswordScreen,

  // A selfie or an identity card proves who they are.
  Screens.InnovatricsSelfieScreen,
  { package: 'TiroInnovatrics', screen: 'FaceCaptureScreen' },
  Screens.IdCardScreen,
  Screens.AddressSearch,
  { package: 'SarvoCamera', screen: 'CameraPreviewScreen' },

  Screens.ContactUsScreen,
  Screens.FixedDocumentScreen,
  Screens.WebViewScreen,
];
