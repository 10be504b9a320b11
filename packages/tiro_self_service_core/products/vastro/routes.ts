import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const vastroRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.VastroDetailScreen,
    { module, register, routeName: 'vastro_detail', bussinesRouteName: 'vastro_dashboard' },
    async () => (await screens()).accountScreen,
  ),
  screenRoute(
    Screens.VastroTransactionsHistoryScreen,
    { module, register, routeName: 'vastro_transactions_history' },
    async () => (await screens()).historyScreen,
  ),
  screenRoute(
    Screens.VastroTransactionsDetailScreen,
    {
      module,
      register,
      routeName: 'VastroTransactionsDetailScreen',
      bussinesRouteName: 'vastro_transactions_detail',
    },
    async () => (await screens()).transactionScreen,
  ),
  screenRoute(
    Screens.VastroContractsScreen,
    { module, register, routeName: 'vastro_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  screenRoute(
    SelfServiceScreens.VastroContractsDetailScreen,
    { module, register, routeName: 'vastro_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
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
