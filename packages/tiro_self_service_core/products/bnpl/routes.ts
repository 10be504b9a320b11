import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { withProducts } from '../withProducts.ts';

const statements = () => withProducts(import('../../statements/screens.tsx'));

export const bnplRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.BnplStatementsScreen,
    { module, routeName: 'BnplStatementsScreen' },
    async () => (await statements()).statementScreens('bnpl').list,
  ),
  screenRoute(
    SelfServiceScreens.BnplStatementsDetailScreen,
    { module, routeName: 'BnplStatementsDetailScreen' },
    async () => (await statements()).statementScreens('bnpl').document,
  ),
];
