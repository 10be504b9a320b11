import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SignatureScreens } from './domain/SignatureScreens.ts';
import { signingRoutes } from './signingRoutes.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

export const signatureRoutes: readonly SarvoRoute[] = [
  ...signingRoutes,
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
];
