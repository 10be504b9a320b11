import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const statements = () => import('../../statements/screens.tsx');

export const bnplRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.BnplStatementsScreen,
    { module, register, routeName: 'BnplStatementsScreen' },
    async () => (await statements()).statementScreens('bnpl').list,
  ),
  screenRoute(
    SelfServiceScreens.BnplStatementsDetailScreen,
    { module, register, routeName: 'BnplStatementsDetailScreen' },
    async () => (await statements()).statementScreens('bnpl').document,
  ),
];
