/*
 * Offers the repayment screen as a route of the given module, with a dynamic import that keeps its
 * code out of this table.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { register } from '../../register.ts';

export const emiRepayRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    SelfServiceScreens.InstallmentDetailScreen,
    { module, register, routeName: 'installmentDetail' },
    async () => (await import('./EmiRepayScreen.tsx')).EmiRepayScreen,
  ),
];
