import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from './domain/screens.ts';
import { gatewayRoutes } from './gateway/routes.ts';
import { bnplRoutes } from './products/bnpl/routes.ts';
import { creditCardRoutes } from './products/creditCard/routes.ts';
import { emiRoutes } from './products/emi/routes.ts';
import { loanRoutes } from './products/loans/routes.ts';
import { lumarRoutes } from './products/lumar/routes.ts';
import { register } from './products/register.ts';
import { vastroRoutes } from './products/vastro/routes.ts';

const products = () => import('./overview/screens.tsx');

/** `module` is the package object of the market. */
export const selfServiceRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    SelfServiceScreens.SelfServiceMenuScreen,
    { module, routeName: 'SelfServiceMenuScreen' },
    async () => (await import('./menu/SelfServiceMenuScreen.tsx')).SelfServiceMenuScreen,
  ),
  screenRoute(
    Screens.ContractHistoryScreen,
    { module, register, routeName: 'loans/contract_history_screen' },
    async () => (await products()).ContractHistoryScreen,
  ),
  screenRoute(
    SelfServiceScreens.ContractIntroScreen,
    { module, register, routeName: 'contract_intro_screen' },
    async () => (await products()).ContractIntroScreen,
  ),
  screenRoute(
    Screens.PdfFullScreen,
    { module, routeName: 'PdfFullScreen' },
    async () => (await import('./documents/PdfFullScreen.tsx')).PdfFullScreen,
  ),
  ...loanRoutes(module),
  ...creditCardRoutes(module),
  ...vastroRoutes(module),
  ...bnplRoutes(module),
  ...emiRoutes(module),
  ...lumarRoutes(module),
  ...gatewayRoutes(module),
];
