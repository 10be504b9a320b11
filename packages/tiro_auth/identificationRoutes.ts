import type { AuthRoute } from './routes.ts';

/** Where someone who begins with a phone number is found among the lender's customers. By the names of the screens. */
export const identificationRoutes: Readonly<Record<string, AuthRoute>> = {
  Authentication2ndIdentifierScreen: {
    routeName: 'authentication/2nd_id',
    bussinesRouteName: 'authentication_2nd_id',
    load: async () =>
      (await import('./presentation/secondId/Authentication2ndIdentifierScreen.tsx'))
        .authentication2ndIdentifierScreen,
  },
  AuthenticateVerificationScreen: {
    routeName: 'authentication/authenticate_verification',
    bussinesRouteName: 'authentication_authenticate_verification',
    load: async () =>
      (await import('./presentation/identification/AuthenticateVerificationScreen.tsx'))
        .authenticateVerificationScreen,
  },
  SecondIdentifierCrossroadsScreen: {
    routeName: 'authentication/2nd_id_crossroads',
    bussinesRouteName: 'authentication_2nd_id_crossroads',
    load: async () =>
      (await import('./presentation/identification/SecondIdentifierCrossroadsScreen.tsx'))
        .secondIdentifierCrossroadsScreen,
  },
  IdentifyVerificationScreen: {
    routeName: 'authentication/identify_verification',
    bussinesRouteName: 'authentication_identify_verification',
    load: async () =>
      (await import('./presentation/identification/IdentifyVerificationScreen.tsx'))
        .identifyVerificationScreen,
  },
  IdentifyManualDeduplicationScreeen: {
    routeName: 'authentication/identify_manual_deduplication',
    bussinesRouteName: 'authentication_manual_deduplication',
    load: async () =>
      (await import('./presentation/identification/identificationEnds.tsx'))
        .identifyManualDeduplicationScreen,
  },
  IdentifyErrorScreen: {
    routeName: 'authentication/identify_error',
    bussinesRouteName: 'authentication_identify_error',
    load: async () =>
      (await import('./presentation/identification/identificationEnds.tsx')).identifyErrorScreen,
  },
  SecondIdVindarPairingScreen: {
    routeName: 'registration/second_id_vindar_pairing',
    bussinesRouteName: 'account_creation_verify_customer',
    load: async () =>
      (await import('./presentation/pairing/SecondIdVindarPairingScreen.tsx')).secondIdVindarPairingScreen,
  },
};
