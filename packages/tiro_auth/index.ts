export { AuthScreens } from './domain/screens.ts';
export { L10nTiroAuth } from './l10n/L10nTiroAuth.ts';
export {
  navigateToAuthEntryPoint,
  navigateToLogoutScreen,
  navigateToSignInScreen,
} from './navigation/signIn.ts';
export { TiroAuth } from './TiroAuth.ts';
