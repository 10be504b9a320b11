/*
 * Lists the routes for signing the contract and the e-service papers, each loading its screen when
 * opened. The loaders share one import, so the screens arrive together with the first of them.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { SigningScreens } from './domain/signing/signingScreens.ts';

/**
 * Kept as a function: a bare import() at this place would load the screens as soon as the routes
 * are read.
 */
const screens = () => import('./signingScreens.ts');

/**
 * These six use the same route names as their counterparts in signatureRoutes, so a name changed
 * in one list no longer matches the other.
 */
export const signingRoutes: readonly SarvoRoute[] = [
  screenRoute(
    SigningScreens.EContractScreen,
    { routeName: 'e_sign', bussinesRouteName: 'loan_origination_contract_details' },
    async () => (await screens()).EContractScreen,
  ),
  screenRoute(
    SigningScreens.EContractOtpScreen,
    { routeName: 'e_contract_otp', bussinesRouteName: 'loan_origination_contract_otp' },
    async () => (await screens()).SignatureCodeScreen,
  ),
  screenRoute(
    SigningScreens.EServiceDetailsScreen,
    { routeName: 'e_service', bussinesRouteName: 'loan_origination_eservice_details' },
    async () => (await screens()).EServiceDetailsScreen,
  ),
  screenRoute(
    SigningScreens.EServiceSignatureScreen,
    { routeName: 'e_service/signature', bussinesRouteName: 'loan_origination_eservice_signature' },
    async () => (await screens()).EServiceSignatureScreen,
  ),
  screenRoute(
    SigningScreens.EServiceOtpScreen,
    { routeName: 'e_service_otp', bussinesRouteName: 'loan_origination_eservice_otp' },
    async () => (await screens()).SignatureCodeScreen,
  ),
  screenRoute(
    SigningScreens.EServiceCompletedScreen,
    { routeName: 'e_service/completed', bussinesRouteName: 'loan_origination_eservice_completed' },
    async () => (await screens()).EServiceCompletedScreen,
  ),
];
