/*
 * Lists the routes of the signature screens without loading the screens themselves. Each route has
 * a loader that goes through the shared screens function, so the first one opened fetches the
 * module and later ones get the same module from the runtime's cache. A static import of a screen
 * here would pull its code into the start.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SignatureScreens } from './domain/SignatureScreens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

/**
 * Most loaders hand over a component as it is, but loadLoanSignatureScreen is called, because it
 * first has to load the form elements. Both code routes, e_contract_otp and e_service_otp, open
 * SignatureCodeScreen. A bussinesRouteName does not identify a route: e_service_error and
 * e_service share one, and signature_demo has none.
 */
export const signatureRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.LoanSignatureScreen,
    { routeName: 'signature', bussinesRouteName: 'signature' },
    async () => (await screens()).loadLoanSignatureScreen(),
  ),
  screenRoute(
    SignatureScreens.LoanSignatureDemoScreen,
    { routeName: 'signature_demo' },
    async () => (await screens()).LoanSignatureDemoScreen,
  ),
  screenRoute(
    SignatureScreens.PosCheckScreen,
    { routeName: 'pos_check', bussinesRouteName: 'pos_check' },
    async () => (await screens()).PosCheckScreen,
  ),
  screenRoute(
    SignatureScreens.EServiceLoopErrorScreen,
    { routeName: 'e_service_error', bussinesRouteName: 'loan_origination_eservice_details' },
    async () => (await screens()).EServiceLoopErrorScreen,
  ),
  screenRoute(
    SignatureScreens.EContractScreen,
    { routeName: 'e_sign', bussinesRouteName: 'loan_origination_contract_details' },
    async () => (await screens()).EContractScreen,
  ),
  screenRoute(
    SignatureScreens.EContractOtpScreen,
    { routeName: 'e_contract_otp', bussinesRouteName: 'loan_origination_contract_otp' },
    async () => (await screens()).SignatureCodeScreen,
  ),
  screenRoute(
    SignatureScreens.EServiceDetailsScreen,
    { routeName: 'e_service', bussinesRouteName: 'loan_origination_eservice_details' },
    async () => (await screens()).EServiceDetailsScreen,
  ),
  screenRoute(
    SignatureScreens.EServiceSignatureScreen,
    { routeName: 'e_service/signature', bussinesRouteName: 'loan_origination_eservice_signature' },
    async () => (await screens()).EServiceSignatureScreen,
  ),
  screenRoute(
    SignatureScreens.EServiceOtpScreen,
    { routeName: 'e_service_otp', bussinesRouteName: 'loan_origination_eservice_otp' },
    async () => (await screens()).SignatureCodeScreen,
  ),
  screenRoute(
    SignatureScreens.EServiceCompletedScreen,
    { routeName: 'e_service/completed', bussinesRouteName: 'loan_origination_eservice_completed' },
    async () => (await screens()).EServiceCompletedScreen,
  ),
];
