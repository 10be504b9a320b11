import { lazyScreen, type SarvoRoute, type ScreenBuilder, sarvoRoute } from 'sarvo_core';
import { identificationRoutes } from './identificationRoutes.ts';
import { recoveryRoutes } from './recoveryRoutes.ts';

export interface AuthRoute {
  readonly routeName: string;
  /** The screen's name in analytics. */
  readonly bussinesRouteName?: string;
  /** Loads the screen, with all that only it uses. */
  readonly load: () => Promise<ScreenBuilder>;
}

/** By the names of the screens. */
const routes: Readonly<Record<string, AuthRoute>> = {
  AuthenticationInitialScreen: {
    routeName: 'authentication-initial',
    bussinesRouteName: 'account_login',
    load: async () =>
      (await import('./presentation/phone/AuthenticationInitialScreen.tsx')).authenticationInitialScreen,
  },
  AuthLandingScreen: {
    routeName: 'auth-landing',
    bussinesRouteName: 'account_login',
    load: async () => (await import('./presentation/landing/AuthLandingScreen.tsx')).authLandingScreen,
  },
  CrossroadsScreen: {
    routeName: 'crossroads',
    load: async () => (await import('./presentation/crossroads/CrossroadsScreen.tsx')).crossroadsScreen,
  },
  LoginPinScreen: {
    routeName: 'login_pin',
    bussinesRouteName: 'account_creation_existing_account',
    load: async () => (await import('./presentation/password/LoginPinScreen.tsx')).loginPinScreen,
  },
  PhoneIdentificationScreen: {
    routeName: 'phone-identification',
    bussinesRouteName: 'account_creation',
    load: async () =>
      (await import('./presentation/registration/PhoneIdentificationScreen.tsx')).phoneIdentificationScreen,
  },
  RegistrationSecondIdNonVindarScreen: {
    routeName: 'registration/second_id_non_vindar',
    bussinesRouteName: 'account_creation_second_identifier',
    load: async () =>
      (await import('./presentation/secondId/secondIdSetScreens.tsx')).registrationSecondIdNonVindarScreen,
  },
  ChangeSecondIdNonVindarScreen: {
    routeName: 'change/second_id_non_vindar',
    bussinesRouteName: 'change_second_id_non_vindar',
    load: async () =>
      (await import('./presentation/secondId/secondIdSetScreens.tsx')).changeSecondIdNonVindarScreen,
  },
  RegistrationSetPasswordScreen: {
    routeName: 'registration/set-password',
    bussinesRouteName: 'account_creation_setup_password',
    load: async () =>
      (await import('./presentation/registration/RegistrationSetPasswordScreen.tsx'))
        .registrationSetPasswordScreen,
  },
  RegistrationUsernameGeneratorScreen: {
    routeName: 'registration/username-generator',
    bussinesRouteName: 'account_creation_username_created',
    load: async () =>
      (await import('./presentation/registration/RegistrationUsernameGeneratorScreen.tsx'))
        .registrationUsernameGeneratorScreen,
  },
  PinPassSetSuccessScreen: {
    routeName: 'general/pin_password_reset',
    bussinesRouteName: 'success_change_pass_screen',
    load: async () =>
      (await import('./presentation/setPassword/PinPassSetSuccessScreen.tsx')).pinPassSetSuccessScreen,
  },
  LogoutScreen: {
    routeName: 'logout',
    bussinesRouteName: 'logout',
    load: async () => (await import('./presentation/logout/LogoutScreen.tsx')).logoutScreen,
  },
  LogoutIndicationScreen: {
    routeName: 'logout-indication',
    bussinesRouteName: 'logout-indication',
    load: async () =>
      (await import('./presentation/logout/LogoutIndicationScreen.tsx')).logoutIndicationScreen,
  },
};

export const authRoutes: readonly SarvoRoute[] = Object.entries({
  ...routes,
  ...identificationRoutes,
  ...recoveryRoutes,
}).map(([type, { load, ...route }]) =>
  sarvoRoute({ module: 'TiroAuth', type, ...route, child: lazyScreen(load) }),
);
