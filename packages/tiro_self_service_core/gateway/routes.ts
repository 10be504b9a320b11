import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { SelfServiceScreens } from '../domain/screens.ts';
import { register } from '../products/register.ts';

export const gatewayRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    SelfServiceScreens.PaymentModeSelectionScreen,
    { module, register, routeName: 'payment_mode_selection_screen' },
    async () => (await import('./PaymentModeScreen.tsx')).PaymentModeScreen,
  ),
  screenRoute(
    SelfServiceScreens.GatewayPageScreen,
    { module, register, routeName: 'gateway_page_screen' },
    async () => (await import('./GatewayPageScreen.tsx')).GatewayPageScreen,
  ),
  screenRoute(
    SelfServiceScreens.PaymentSuccessFaliureScreen,
    { module, register, routeName: 'payment_success_fail_screen' },
    async () => (await import('./PaymentResultScreen.tsx')).PaymentResultScreen,
  ),
];
