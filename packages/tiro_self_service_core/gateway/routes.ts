/*
 * Ties the gateway's three screens to their route names. Each component is imported inside its
 * loader, so its code is fetched only when that loader runs, and registering the routes stays
 * cheap.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { SelfServiceScreens } from '../domain/screens.ts';

/**
 * The route builder is a parameter; its type is all that is imported from sarvo_core here.
 */
export const gatewayRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    SelfServiceScreens.PaymentModeSelectionScreen,
    { routeName: 'payment_mode_selection_screen' },
    async () => (await import('./PaymentModeScreen.tsx')).PaymentModeScreen,
  ),
  route(
    SelfServiceScreens.GatewayPageScreen,
    { routeName: 'gateway_page_screen' },
    async () => (await import('./GatewayPageScreen.tsx')).GatewayPageScreen,
  ),
  route(
    SelfServiceScreens.PaymentSuccessFaliureScreen,
    { routeName: 'payment_success_fail_screen' },
    async () => (await import('./PaymentResultScreen.tsx')).PaymentResultScreen,
  ),
];
