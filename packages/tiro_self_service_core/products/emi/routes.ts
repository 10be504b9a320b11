/*
 * Lists the routes of the EMI product and ties each screen's key to a route name and a loader. The
 * loaders import their screens dynamically, so reading the table doesn't load the screens' code.
 * Most of them share one module, statements come from another, and the repayment screen is
 * imported by itself.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * The module system keeps what it has imported, so calling this for several routes still evaluates
 * the module once.
 */
const screens = () => import('./screens.tsx');
/**
 * Serves other products as well by its shape: `statementScreens` is told which product it is for,
 * and gives both the list and the single document.
 */
const statements = () => import('../../statements/screens.tsx');

/**
 * The caller supplies `route`; only its type is imported here. A route name doesn't identify a
 * screen, as two of the entries use `pellor_contracts`, so the screen's key has to.
 */
export const emiRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    SelfServiceScreens.PellorDetailScreen,
    { routeName: 'pellor_detail' },
    async () => (await screens()).accountScreen,
  ),
  route(
    SelfServiceScreens.PellorDetailScreenOld,
    { routeName: 'pellor_detail_old' },
    async () => (await screens()).earlierAccountScreen,
  ),
  route(
    SelfServiceScreens.PellorTransactionHistoryScreen,
    { routeName: 'pellor_transaction_history', bussinesRouteName: 'pellor_card_transaction_history' },
    async () => (await screens()).historyScreen,
  ),
  route(
    SelfServiceScreens.PellorTransactionDetailScreen,
    { routeName: 'emi_transaction_detail' },
    async () => (await screens()).transactionScreen,
  ),
  route(
    SelfServiceScreens.PellorInstalmentDetailScreen,
    { routeName: 'emi_instalment_detail' },
    async () => (await screens()).instalmentsScreen,
  ),
  route(
    Screens.PellorContractsScreen,
    { routeName: 'pellor_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  route(
    SelfServiceScreens.PellorInstalmentContractsScreen,
    { routeName: 'pellor_contracts' },
    async () => (await screens()).planContractsScreen,
  ),
  route(
    SelfServiceScreens.PellorContractsDetailScreen,
    { routeName: 'pellor_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  route(
    SelfServiceScreens.PellorDetailContractsDetailScreen,
    { routeName: 'pellor_detail_contracts_detail' },
    async () => (await screens()).planDocumentScreen,
  ),
  route(
    SelfServiceScreens.PellorStatementsScreen,
    { routeName: 'pellor_statements' },
    async () => (await statements()).statementScreens('emi').list,
  ),
  route(
    SelfServiceScreens.PellorStatementsDetailScreen,
    { routeName: 'pellor_statements_detail' },
    async () => (await statements()).statementScreens('emi').document,
  ),
  route(
    SelfServiceScreens.InstallmentDetailScreen,
    { routeName: 'installmentDetail' },
    async () => (await import('./repay/EmiRepayScreen.tsx')).EmiRepayScreen,
  ),
];
