/*
 * Lists the screens of a Vastro credit line with their route names, each with a loader that
 * imports its code on demand. The screen factory comes in as the route parameter, so sarvo_core is
 * needed here for types only. Account, transaction and document screens come from this product's
 * module, while bills come from the statements module, which is told the product by name.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * A function, not a promise, so that nothing is imported until a loader runs. The module system
 * keeps the result, so the five routes that use it share one load.
 */
const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const vastroRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    SelfServiceScreens.VastroDetailScreen,
    { routeName: 'vastro_detail', bussinesRouteName: 'vastro_dashboard' },
    async () => (await screens()).accountScreen,
  ),
  route(
    SelfServiceScreens.VastroTransactionsHistoryScreen,
    { routeName: 'vastro_transactions_history' },
    async () => (await screens()).historyScreen,
  ),
  route(
    SelfServiceScreens.VastroTransactionsDetailScreen,
    { routeName: 'VastroTransactionsDetailScreen', bussinesRouteName: 'vastro_transactions_detail' },
    async () => (await screens()).transactionScreen,
  ),
  route(
    SelfServiceScreens.VastroContractsScreen,
    { routeName: 'vastro_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  route(
    SelfServiceScreens.VastroContractsDetailScreen,
    { routeName: 'vastro_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  route(
    SelfServiceScreens.VastroBillAndStatementsScreen,
    { routeName: 'vastro_bill_and_statements' },
    async () => (await statements()).billScreens('vastro').list,
  ),
  route(
    SelfServiceScreens.VastroBillAndStatementsDetailScreen,
    { routeName: 'vastro_bill_and_statements_detail' },
    async () => (await statements()).billScreens('vastro').detail,
  ),
  route(
    SelfServiceScreens.VastroBillAndStatementsDetailDocumentScreen,
    { routeName: 'vastro_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('vastro').document,
  ),
];
