import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const bnplRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.BnplDetailScreen,
    { module, register, routeName: 'bnpl_detail' },
    async () => (await screens()).accountScreen,
  ),
  screenRoute(
    Screens.BnplTransactionsHistoryScreen,
    { module, register, routeName: 'bnpl_transactions_history' },
    async () => (await screens()).historyScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplTransactionsDetailScreen,
    {
      module,
      register,
      routeName: 'BnplTransactionsDetailScreen',
      bussinesRouteName: 'bnpl_transaction_detail',
    },
    async () => (await screens()).transactionScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplInstallmentsScreen,
    { module, register, routeName: 'BnplInstallmentsScreen' },
    async () => (await screens()).plansScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplInstallmentScheduleScreen,
    { module, register, routeName: 'BnplInstallmentScheduleScreen' },
    async () => (await screens()).scheduleScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplInstallmentScheduleDetailScreen,
    { module, register, routeName: 'BnplInstallmentScheduleDetailScreen' },
    async () => (await screens()).installmentScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplEarlyRepaymentScreen,
    { module, register, routeName: 'BnplEarlyRepaymentScreen' },
    async () => (await screens()).earlyRepaymentScreen,
  ),
  screenRoute(
    Screens.BnplContractsScreen,
    { module, register, routeName: 'BnplContractsScreen' },
    async () => (await screens()).contractsScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplContractsDetailScreen,
    { module, register, routeName: 'BnplContractsDetailScreen' },
    async () => (await screens()).documentScreen,
  ),
  screenRoute(
    SelfServiceScreens.BnplSubcontractDetailScreen,
    { module, register, routeName: 'BnplSubcontractDetailScreen' },
    async () => (await screens()).subContractScreen,
  ),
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
