import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { posRoutes } from './posRoutes.ts';
import { LoanSharedScreens } from './presentation/LoanSharedScreens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

const selfieRoute = (screen: typeof LoanSharedScreens.SelfieScreen, routeName: string) =>
  screenRoute(screen, { routeName }, async () => (await screens()).SelfieScreen);

const cardRoute = (screen: typeof LoanSharedScreens.IdCardScan, routeName: string) =>
  screenRoute(screen, { routeName }, async () => (await screens()).IdCardStepScreen);

export const loanSharedRoutes: readonly SarvoRoute[] = [
  screenRoute(
    LoanSharedScreens.SelfieInstruction,
    { routeName: 'selfie_instruction' },
    async () => (await screens()).SelfieInstruction,
  ),
  selfieRoute(LoanSharedScreens.ManualSelfieScreen, 'manual_selfie_screen'),
  selfieRoute(LoanSharedScreens.SelfieScreen, 'selfie_screen'),
  selfieRoute(LoanSharedScreens.SelfieUnifiedScreen, 'selfie_unified_screen'),
  selfieRoute(LoanSharedScreens.SelfieV2Screen, 'selfie_v2_screen'),
  cardRoute(LoanSharedScreens.IdCardDetailScreen, 'id_card_detail'),
  cardRoute(LoanSharedScreens.IdCardScan, 'id_card_scan'),
  cardRoute(LoanSharedScreens.IdCardVnScreen, 'id_card_vn_screen'),
  screenRoute(
    LoanSharedScreens.IdCardC17Screen,
    { routeName: 'id_card_c17_screen' },
    async () => (await screens()).IdCardC17Screen,
  ),
  screenRoute(
    LoanSharedScreens.IdCardInstruction,
    { routeName: 'id_card_instruction' },
    async () => (await screens()).IdCardInstruction,
  ),
  ...posRoutes,
];
