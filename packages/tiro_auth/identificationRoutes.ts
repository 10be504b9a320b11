/*
 * Ties screen descriptors to route names and to loaders that fetch the components on demand. The
 * descriptors come from the domain folder by ordinary imports, while the components sit behind one
 * shared dynamic import, so reading this table does not load them. Each loader awaits that import
 * and picks its component by property. The second name of a route can't be derived from the first:
 * the pairing screen has `registration/second_id_vindar_pairing` beside
 * `account_creation_verify_customer`, so both are written out.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { IdentificationScreens } from './domain/identification/screens.ts';
import { AuthScreens } from './domain/screens.ts';

/**
 * Repeated calls resolve to the same module, so whichever route opens first pays for the load and
 * the others reuse it. A static import here would pull the components in with the table.
 */
const identification = () => import('./presentation/identification/screens.ts');

/** Where someone who begins with a phone number is found among the lender's customers. */
export const identificationRoutes: readonly SarvoRoute[] = [
  screenRoute(
    AuthScreens.Authentication2ndIdentifierScreen,
    { routeName: 'authentication/2nd_id', bussinesRouteName: 'authentication_2nd_id' },
    async () => (await identification()).Authentication2ndIdentifierScreen,
  ),
  screenRoute(
    AuthScreens.AuthenticateVerificationScreen,
    {
      routeName: 'authentication/authenticate_verification',
      bussinesRouteName: 'authentication_authenticate_verification',
    },
    async () => (await identification()).AuthenticateVerificationScreen,
  ),
  screenRoute(
    IdentificationScreens.SecondIdentifierCrossroadsScreen,
    { routeName: 'authentication/2nd_id_crossroads', bussinesRouteName: 'authentication_2nd_id_crossroads' },
    async () => (await identification()).SecondIdentifierCrossroadsScreen,
  ),
  screenRoute(
    IdentificationScreens.IdentifyVerificationScreen,
    {
      routeName: 'authentication/identify_verification',
      bussinesRouteName: 'authentication_identify_verification',
    },
    async () => (await identification()).IdentifyVerificationScreen,
  ),
  screenRoute(
    IdentificationScreens.IdentifyManualDeduplicationScreeen,
    {
      routeName: 'authentication/identify_manual_deduplication',
      bussinesRouteName: 'authentication_manual_deduplication',
    },
    async () => (await identification()).IdentifyManualDeduplicationScreeen,
  ),
  screenRoute(
    IdentificationScreens.IdentifyErrorScreen,
    { routeName: 'authentication/identify_error', bussinesRouteName: 'authentication_identify_error' },
    async () => (await identification()).IdentifyErrorScreen,
  ),
  screenRoute(
    AuthScreens.SecondIdVindarPairingScreen,
    {
      routeName: 'registration/second_id_vindar_pairing',
      bussinesRouteName: 'account_creation_verify_customer',
    },
    async () => (await identification()).SecondIdVindarPairingScreen,
  ),
];
