/*
 * Builds the list of self-service routes for one market. The menu and the PDF screen pass `module`
 * to `screenRoute` themselves, while the others go through `route`, which `productRoutes` makes
 * from the same `module`. That one `route` is also handed to each product's own list and to the
 * gateway's, and their results are spread into a single flat array. The four screens named here
 * are given as functions that import their code when called.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from './domain/screens.ts';
import { gatewayRoutes } from './gateway/routes.ts';
import { bnplRoutes } from './products/bnpl/routes.ts';
import { creditCardRoutes } from './products/creditCard/routes.ts';
import { emiRoutes } from './products/emi/routes.ts';
import { loanRoutes } from './products/loans/routes.ts';
import { lumarRoutes } from './products/lumar/routes.ts';
import { productRoutes } from './products/productRoutes.ts';
import { vastroRoutes } from './products/vastro/routes.ts';

/**
 * Two routes share this import. The module is evaluated once, however often it is called.
 */
const products = () => import('./overview/screens.tsx');

/** `module` is the package object of the market. */
export function selfServiceRoutes(module: string): readonly SarvoRoute[] {
  // Made once and passed on, so the product lists below need not know `module`.
  const route = productRoutes(module);
  return [
    screenRoute(
      SelfServiceScreens.SelfServiceMenuScreen,
      { module, routeName: 'SelfServiceMenuScreen' },
      async () => (await import('./menu/SelfServiceMenuScreen.tsx')).SelfServiceMenuScreen,
    ),
    route(
      Screens.ContractHistoryScreen,
      { routeName: 'loans/contract_history_screen' },
      async () => (await products()).ContractHistoryScreen,
    ),
    route(
      SelfServiceScreens.ContractIntroScreen,
      { routeName: 'contract_intro_screen' },
      async () => (await products()).ContractIntroScreen,
    ),
    screenRoute(
      Screens.PdfFullScreen,
      { module, routeName: 'PdfFullScreen' },
      async () => (await import('./documents/PdfFullScreen.tsx')).PdfFullScreen,
    ),
    ...loanRoutes(route),
    ...creditCardRoutes(route),
    ...vastroRoutes(route),
    ...bnplRoutes(route),
    ...emiRoutes(route),
    ...lumarRoutes(route),
    ...gatewayRoutes(route),
  ];
}
