import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const lumarRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.LumarOverviewScreen,
    { module, register, routeName: 'lumar_overview' },
    async () => (await screens()).accountScreen,
  ),
  screenRoute(
    Screens.LumarTransactionHistoryScreen,
    { module, register, routeName: 'lumar_transaction_history_redesign' },
    async () => (await screens()).historyScreen,
  ),
  screenRoute(
    Screens.LumarAutorizationsScreen,
    { module, register, routeName: 'lumar_autorizations' },
    async () => (await screens()).authorizationsScreen,
  ),
  screenRoute(
    Screens.LumarBillsScreen,
    { module, register, routeName: 'lumar_bills' },
    async () => (await screens()).billsScreen,
  ),
  screenRoute(
    SelfServiceScreens.LumarStatementsScreen,
    { module, register, routeName: 'lumar_statements' },
    async () => (await statements()).statementScreens('lumar').list,
  ),
  screenRoute(
    SelfServiceScreens.LumarStatementsDetailScreen,
    { module, register, routeName: 'lumar_statements_detail' },
    async () => (await statements()).statementScreens('lumar').document,
  ),
  // The newer page shares the address of the older one.
  screenRoute(
    Screens.LumarContractsScreenNew,
    { module, register, routeName: 'lumar_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  screenRoute(
    Screens.LumarContractsScreen,
    { module, register, routeName: 'lumar_contracts' },
    async () => (await screens()).documentListScreen,
  ),
  screenRoute(
    SelfServiceScreens.LumarContractsDetailScreenNew,
    { module, register, routeName: 'lumar_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  screenRoute(
    Screens.LumarWithdrawalScreen,
    { module, register, routeName: 'lumar_withdrawal', bussinesRouteName: 'lumar_withdrawal' },
    async () => (await screens()).drawdownScreen,
  ),
  screenRoute(
    Screens.LumarWithdrawalConfirmationScreen,
    {
      module,
      register,
      routeName: 'lumar_withdrawal_confirmation',
      bussinesRouteName: 'lumar_withdrawal_confirmation',
    },
    async () => (await screens()).confirmationScreen,
  ),
  screenRoute(
    Screens.LumarWithdrawalSummaryScreen,
    {
      module,
      register,
      routeName: 'lumar_withdrawal_summary',
      bussinesRouteName: 'lumar_withdrawal_summary',
    },
    async () => (await screens()).summaryScreen,
  ),
  screenRoute(
    Screens.LumarRepayScreen,
    { module, register, routeName: 'lumar_repay' },
    async () => (await import('./repay/LumarRepayScreen.tsx')).LumarRepayScreen,
  ),
];
