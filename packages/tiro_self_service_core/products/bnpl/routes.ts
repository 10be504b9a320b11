/*
 * Lists the routes of the buy-now-pay-later screens and ties each to a function that loads its
 * component on demand. The route builder is passed in, and just its type is imported, so this list
 * pulls in neither the builder nor the screens. When a route is opened, its loader awaits one of
 * two modules and picks the component from it. The product's own screens come from one module, the
 * statements from one that takes the product as an argument.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * Kept as a function so that the import starts with the first call; later calls get the same
 * module, as import() evaluates it once. A static import of the screens here would load them
 * together with the routes.
 */
const screens = () => import('./screens.tsx');
/**
 * The list and the document both come from statementScreens, so both must be given the same
 * product.
 */
const statements = () => import('../../statements/screens.tsx');

export const bnplRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    SelfServiceScreens.BnplDetailScreen,
    { routeName: 'bnpl_detail' },
    async () => (await screens()).accountScreen,
  ),
  route(
    Screens.BnplTransactionsHistoryScreen,
    { routeName: 'bnpl_transactions_history' },
    async () => (await screens()).historyScreen,
  ),
  route(
    SelfServiceScreens.BnplTransactionsDetailScreen,
    { routeName: 'BnplTransactionsDetailScreen', bussinesRouteName: 'bnpl_transaction_detail' },
    async () => (await screens()).transactionScreen,
  ),
  route(
    SelfServiceScreens.BnplInstallmentsScreen,
    { routeName: 'BnplInstallmentsScreen' },
    async () => (await screens()).plansScreen,
  ),
  route(
    SelfServiceScreens.BnplInstallmentScheduleScreen,
    { routeName: 'BnplInstallmentScheduleScreen' },
    async () => (await screens()).scheduleScreen,
  ),
  route(
    SelfServiceScreens.BnplInstallmentScheduleDetailScreen,
    { routeName: 'BnplInstallmentScheduleDetailScreen' },
    async () => (await screens()).installmentScreen,
  ),
  route(
    SelfServiceScreens.BnplEarlyRepaymentScreen,
    { routeName: 'BnplEarlyRepaymentScreen' },
    async () => (await screens()).earlyRepaymentScreen,
  ),
  route(
    SelfServiceScreens.BnplContractsScreen,
    { routeName: 'BnplContractsScreen' },
    async () => (await screens()).contractsScreen,
  ),
  route(
    SelfServiceScreens.BnplContractsDetailScreen,
    { routeName: 'BnplContractsDetailScreen' },
    async () => (await screens()).documentScreen,
  ),
  route(
    SelfServiceScreens.BnplSubcontractDetailScreen,
    { routeName: 'BnplSubcontractDetailScreen' },
    async () => (await screens()).subContractScreen,
  ),
  route(
    SelfServiceScreens.BnplStatementsScreen,
    { routeName: 'BnplStatementsScreen' },
    async () => (await statements()).statementScreens('bnpl').list,
  ),
  route(
    SelfServiceScreens.BnplStatementsDetailScreen,
    { routeName: 'BnplStatementsDetailScreen' },
    async () => (await statements()).statementScreens('bnpl').document,
  ),
];
