export { AuthScreens } from './domain/screens.ts';
export {
  navigateToAuthEntryPoint,
  navigateToLogoutScreen,
  navigateToSignInScreen,
  signInEntry,
  toAuthLandingReplace,
} from './navigation/signIn.ts';
export { TiroAuth } from './TiroAuth.ts';
