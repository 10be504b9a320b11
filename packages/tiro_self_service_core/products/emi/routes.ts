import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const emiRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.PellorDetailScreen,
    { module, register, routeName: 'pellor_detail' },
    async () => (await screens()).accountScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorDetailScreenOld,
    { module, register, routeName: 'pellor_detail_old' },
    async () => (await screens()).earlierAccountScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorTransactionHistoryScreen,
    {
      module,
      register,
      routeName: 'pellor_transaction_history',
      bussinesRouteName: 'pellor_card_transaction_history',
    },
    async () => (await screens()).historyScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorTransactionDetailScreen,
    { module, register, routeName: 'emi_transaction_detail' },
    async () => (await screens()).transactionScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorInstalmentDetailScreen,
    { module, register, routeName: 'emi_instalment_detail' },
    async () => (await screens()).instalmentsScreen,
  ),
  screenRoute(
    Screens.PellorContractsScreen,
    { module, register, routeName: 'pellor_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorInstalmentContractsScreen,
    { module, register, routeName: 'emi_contracts' },
    async () => (await screens()).planContractsScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorContractsDetailScreen,
    { module, register, routeName: 'pellor_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  screenRoute(
    SelfServiceScreens.PellorStatementsScreen,
    { module, register, routeName: 'pellor_statements' },
    async () => (await statements()).statementScreens('emi').list,
  ),
  screenRoute(
    SelfServiceScreens.PellorStatementsDetailScreen,
    { module, register, routeName: 'pellor_statements_detail' },
    async () => (await statements()).statementScreens('emi').document,
  ),
  screenRoute(
    SelfServiceScreens.InstallmentDetailScreen,
    { module, register, routeName: 'installmentDetail' },
    async () => (await import('./repay/EmiRepayScreen.tsx')).EmiRepayScreen,
  ),
];
