/*
 * Lists the routes of the Lumar product, each with its screen identifier, its route name and a
 * loader that imports the screen when called. The function that builds a route comes from the
 * caller, and only its type is imported here, so the caller decides what else goes into each
 * route. Most loaders share one module; statements and repayment have modules of their own, which
 * stay unloaded until one of their screens is wanted.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * A module is evaluated once however often it is imported, so the first of these screens brings in
 * the code of the others, and later ones open without loading it again.
 */
const screens = () => import('./screens.tsx');
/**
 * The statement screens are shared between products; statementScreens('lumar') gives the list and
 * the single document for this one.
 */
const statements = () => import('../../statements/screens.tsx');

/**
 * The loaders read exports by name, so a rename in screens.tsx has to be made here too. A route
 * name does not identify a screen: lumar_contracts stands under two identifiers that open
 * different pages. The three withdrawal routes also carry a bussinesRouteName, equal to their
 * routeName.
 */
export const lumarRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    Screens.LumarOverviewScreen,
    { routeName: 'lumar_overview' },
    async () => (await screens()).accountScreen,
  ),
  route(
    SelfServiceScreens.LumarTransactionHistoryScreen,
    { routeName: 'lumar_transaction_history_redesign' },
    async () => (await screens()).historyScreen,
  ),
  route(
    SelfServiceScreens.LumarAutorizationsScreen,
    { routeName: 'lumar_autorizations' },
    async () => (await screens()).authorizationsScreen,
  ),
  route(
    SelfServiceScreens.LumarBillsScreen,
    { routeName: 'lumar_bills' },
    async () => (await screens()).billsScreen,
  ),
  route(
    SelfServiceScreens.LumarStatementsScreen,
    { routeName: 'lumar_statements' },
    async () => (await statements()).statementScreens('lumar').list,
  ),
  route(
    SelfServiceScreens.LumarStatementsDetailScreen,
    { routeName: 'lumar_statements_detail' },
    async () => (await statements()).statementScreens('lumar').document,
  ),
  // The newer page shares the address of the older one.
  route(
    Screens.LumarContractsScreenNew,
    { routeName: 'lumar_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  route(
    Screens.LumarContractsScreen,
    { routeName: 'lumar_contracts' },
    async () => (await screens()).documentListScreen,
  ),
  route(
    SelfServiceScreens.LumarContractsDetailScreenNew,
    { routeName: 'lumar_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  route(
    SelfServiceScreens.LumarWithdrawalScreen,
    { routeName: 'lumar_withdrawal', bussinesRouteName: 'lumar_withdrawal' },
    async () => (await screens()).drawdownScreen,
  ),
  route(
    SelfServiceScreens.LumarWithdrawalConfirmationScreen,
    { routeName: 'lumar_withdrawal_confirmation', bussinesRouteName: 'lumar_withdrawal_confirmation' },
    async () => (await screens()).confirmationScreen,
  ),
  route(
    SelfServiceScreens.LumarWithdrawalSummaryScreen,
    { routeName: 'lumar_withdrawal_summary', bussinesRouteName: 'lumar_withdrawal_summary' },
    async () => (await screens()).summaryScreen,
  ),
  route(
    SelfServiceScreens.LumarRepayScreen,
    { routeName: 'lumar_repay' },
    async () => (await import('./repay/LumarRepayScreen.tsx')).LumarRepayScreen,
  ),
];
