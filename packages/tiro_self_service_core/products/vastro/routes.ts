import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const statements = () => import('../../statements/screens.tsx');

export const vastroRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.VastroBillAndStatementsScreen,
    { module, register, routeName: 'vastro_bill_and_statements' },
    async () => (await statements()).billScreens('vastro').list,
  ),
  screenRoute(
    SelfServiceScreens.VastroBillAndStatementsDetailScreen,
    { module, register, routeName: 'vastro_bill_and_statements_detail' },
    async () => (await statements()).billScreens('vastro').detail,
  ),
  screenRoute(
    SelfServiceScreens.VastroBillAndStatementsDetailDocumentScreen,
    { module, register, routeName: 'vastro_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('vastro').document,
  ),
];
