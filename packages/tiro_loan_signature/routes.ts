import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

export const signatureRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.LoanSignatureScreen,
    { routeName: 'signature', bussinesRouteName: 'signature' },
    async () => (await screens()).loadLoanSignatureScreen(),
  ),
];
