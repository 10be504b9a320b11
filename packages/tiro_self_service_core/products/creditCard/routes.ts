import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const creditCardRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.CreditCardDetailScreen,
    { module, register, routeName: 'credit_card_detail' },
    async () => (await screens()).accountScreen,
  ),
  screenRoute(
    Screens.CreditCardTransactionHistoryV3Screen,
    { module, register, routeName: 'credit_card_transaction_history_v3' },
    async () => (await screens()).historyScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardAutorizationsScreen,
    { module, register, routeName: 'CreditCardAutorizationsScreen' },
    async () => (await screens()).authorizationsScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardTransactionDetailScreen,
    { module, register, routeName: 'CreditCardTransactionDetailScreen' },
    async () => (await screens()).transactionScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentScheduleScreen,
    { module, register, routeName: 'CreditCardInstallmentScheduleScreen' },
    async () => (await screens()).scheduleScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentScheduleDetailScreen,
    { module, register, routeName: 'CreditCardInstallmentScheduleDetailScreen' },
    async () => (await screens()).installmentScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentConvertScreen,
    { module, register, routeName: 'CreditCardInstallmentConvertScreen' },
    async () => (await screens()).convertScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentCongratulationScreen,
    { module, register, routeName: 'CreditCardInstallmentCongratulationScreen' },
    async () => (await screens()).convertedScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentCancelScreen,
    { module, register, routeName: 'CreditCardInstallmentCancelScreen' },
    async () => (await screens()).cancelPlanScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentCancelSummaryScreen,
    { module, register, routeName: 'CreditCardInstallmentCancelSummaryScreen' },
    async () => (await screens()).planCancelledScreen,
  ),
  screenRoute(
    Screens.CreditCardContractsScreen,
    { module, register, routeName: 'credit_card_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardContractsDetailScreen,
    { module, register, routeName: 'credit_card_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  screenRoute(
    Screens.CreditCardStatementsScreen,
    { module, register, routeName: 'CreditCardStatementsScreen' },
    async () => (await statements()).statementScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardStatementsDetailScreen,
    { module, register, routeName: 'CreditCardStatementsDetailScreen' },
    async () => (await statements()).statementScreens('creditCard').document,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsScreen,
    { module, register, routeName: 'credit_card_bill_and_statements' },
    async () => (await statements()).billScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailScreen,
    { module, register, routeName: 'credit_card_bill_and_statements_detail' },
    async () => (await statements()).billScreens('creditCard').detail,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailDocumentScreen,
    { module, register, routeName: 'credit_card_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('creditCard').document,
  ),
];
