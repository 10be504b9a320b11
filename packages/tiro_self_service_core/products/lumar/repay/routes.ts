/*
 * Gives the single route to the repayment screen, whose code is imported when the route's loader
 * is called and not with this list.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { register } from '../../register.ts';

export const lumarRepayRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.LumarRepayScreen,
    { module, register, routeName: 'lumar_repay' },
    async () => (await import('./LumarRepayScreen.tsx')).LumarRepayScreen,
  ),
];
