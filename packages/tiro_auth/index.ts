export { IInsiderLogoutDialog } from './domain/IInsiderLogoutDialog.ts';
export { IdentificationScreens } from './domain/identification/screens.ts';
export type { PrefilledInfo } from './domain/PrefilledInfo.ts';
export { clearLegalLogData, RegistrationLegalLogData } from './domain/RegistrationLegalLogData.ts';
export { RecoveryScreens } from './domain/recovery/screens.ts';
export { SignInCallbacks } from './domain/SignInCallbacks.ts';
export { AuthScreens, type ConfirmationScreenArguments } from './domain/screens.ts';
export { onAuthComplete, onContinueAsGuest } from './navigation/journeyEnds.ts';
export {
  navigateToAuthEntryPoint,
  navigateToLogoutScreen,
  navigateToRegistration,
  navigateToSignInScreen,
  signInEntry,
  toAuthLandingReplace,
  toRegistration,
} from './navigation/signIn.ts';
export { TiroAuth } from './TiroAuth.ts';
