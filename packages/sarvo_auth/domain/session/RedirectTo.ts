/** The screen that the app opens first, or after a session ended. */
export type RedirectTo =
  | 'mainScreen'
  | 'onboardingScreen'
  | 'signInScreen'
  | 'forceUpgrade'
  | 'lockScreen'
  | 'unsupportedServices'
  | 'initializationFailed';
