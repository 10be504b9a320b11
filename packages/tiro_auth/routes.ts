/*
 * Gathers the package's routes into one flat list: sign-in and logout first, then registration,
 * then the identification and recovery lists. The entries written out here hold a loader each,
 * which fetches the module of its group when called and takes one component from it. Building the
 * list therefore loads none of these screens.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { AuthScreens } from './domain/screens.ts';
import { identificationRoutes } from './identificationRoutes.ts';
import { recoveryRoutes } from './recoveryRoutes.ts';

// What belongs together loads together, with the first of it that is opened.
const signIn = () => import('./presentation/signInScreens.ts');
/**
 * Kept apart from `signIn`, so that customers who only sign in don't load the registration
 * screens. PinPassSetSuccessScreen belongs to this group despite its `general/` path.
 */
const registration = () => import('./presentation/registration/screens.ts');

/**
 * Business names needn't be unique: `account_login` stands for both AuthenticationInitialScreen
 * and AuthLandingScreen, so it can't tell the two apart. CrossroadsScreen goes without one. The
 * route name is what differs between the entries written out here.
 */
export const authRoutes: readonly SarvoRoute[] = [
  screenRoute(
    AuthScreens.AuthenticationInitialScreen,
    { routeName: 'authentication-initial', bussinesRouteName: 'account_login' },
    async () => (await signIn()).AuthenticationInitialScreen,
  ),
  screenRoute(
    AuthScreens.AuthLandingScreen,
    { routeName: 'auth-landing', bussinesRouteName: 'account_login' },
    async () => (await signIn()).AuthLandingScreen,
  ),
  screenRoute(
    AuthScreens.CrossroadsScreen,
    { routeName: 'crossroads' },
    async () => (await signIn()).CrossroadsScreen,
  ),
  screenRoute(
    AuthScreens.LoginPinScreen,
    { routeName: 'login_pin', bussinesRouteName: 'account_creation_existing_account' },
    async () => (await signIn()).LoginPinScreen,
  ),
  screenRoute(
    AuthScreens.PhoneIdentificationScreen,
    { routeName: 'phone-identification', bussinesRouteName: 'account_creation' },
    async () => (await signIn()).PhoneIdentificationScreen,
  ),
  screenRoute(
    AuthScreens.LogoutScreen,
    { routeName: 'logout', bussinesRouteName: 'logout' },
    async () => (await signIn()).LogoutScreen,
  ),
  screenRoute(
    AuthScreens.LogoutIndicationScreen,
    { routeName: 'logout-indication', bussinesRouteName: 'logout-indication' },
    async () => (await signIn()).LogoutIndicationScreen,
  ),

  screenRoute(
    AuthScreens.RegistrationSecondIdNonVindarScreen,
    {
      routeName: 'registration/second_id_non_vindar',
      bussinesRouteName: 'account_creation_second_identifier',
    },
    async () => (await registration()).RegistrationSecondIdNonVindarScreen,
  ),
  screenRoute(
    AuthScreens.ChangeSecondIdNonVindarScreen,
    { routeName: 'change/second_id_non_vindar', bussinesRouteName: 'change_second_id_non_vindar' },
    async () => (await registration()).ChangeSecondIdNonVindarScreen,
  ),
  screenRoute(
    AuthScreens.RegistrationSetPasswordScreen,
    { routeName: 'registration/set-password', bussinesRouteName: 'account_creation_setup_password' },
    async () => (await registration()).RegistrationSetPasswordScreen,
  ),
  screenRoute(
    AuthScreens.RegistrationUsernameGeneratorScreen,
    { routeName: 'registration/username-generator', bussinesRouteName: 'account_creation_username_created' },
    async () => (await registration()).RegistrationUsernameGeneratorScreen,
  ),
  screenRoute(
    AuthScreens.PinPassSetSuccessScreen,
    { routeName: 'general/pin_password_reset', bussinesRouteName: 'success_change_pass_screen' },
    async () => (await registration()).PinPassSetSuccessScreen,
  ),

  ...identificationRoutes,
  ...recoveryRoutes,
];
