import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { LoanSharedScreens } from './domain/LoanSharedScreens.ts';
import { posRoutes } from './posRoutes.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

export const loanSharedRoutes: readonly SarvoRoute[] = [
  screenRoute(
    LoanSharedScreens.SelfieInstruction,
    { routeName: 'selfie_instruction' },
    async () => (await screens()).SelfieInstruction,
  ),
  screenRoute(
    LoanSharedScreens.IdCardInstruction,
    { routeName: 'id_card_instruction' },
    async () => (await screens()).IdCardInstruction,
  ),
  ...posRoutes,
];
