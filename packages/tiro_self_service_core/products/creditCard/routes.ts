/*
 * Lists the routes of the credit-card product and ties each screen key to a name and a loader. The
 * screens themselves are not imported here: a loader runs a dynamic import and then picks one
 * export, so listing the routes does not pull in their code. Account, transaction, plan and
 * contract screens come from one module, statements and bills from another.
 */
import type { SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

/**
 * Kept as a function so that the import starts when a loader calls it, not when the routes are
 * built. The runtime keeps a loaded module, so later calls get the same one without evaluating it
 * again. A static import of this module here would undo the splitting.
 */
const screens = () => import('./screens.tsx');
/**
 * This module is not specific to credit cards: `statementScreens` and `billScreens` are called
 * with the product and return the set of screens from which a loader takes its list, detail or
 * document.
 */
const statements = () => import('../../statements/screens.tsx');

/**
 * The `route` builder comes in as an argument, and its import above is a type only. Route names
 * are written out one by one because they follow no single pattern: some are in snake case, others
 * repeat the screen key, so a name can't be derived from its key.
 */
export const creditCardRoutes = (route: typeof screenRoute): readonly SarvoRoute[] => [
  route(
    Screens.CreditCardDetailScreen,
    { routeName: 'credit_card_detail' },
    async () => (await screens()).accountScreen,
  ),
  route(
    SelfServiceScreens.CreditCardTransactionHistoryV3Screen,
    { routeName: 'credit_card_transaction_history_v3' },
    async () => (await screens()).historyScreen,
  ),
  route(
    SelfServiceScreens.CreditCardAutorizationsScreen,
    { routeName: 'CreditCardAutorizationsScreen' },
    async () => (await screens()).authorizationsScreen,
  ),
  route(
    SelfServiceScreens.CreditCardTransactionDetailScreen,
    { routeName: 'CreditCardTransactionDetailScreen' },
    async () => (await screens()).transactionScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentScheduleScreen,
    { routeName: 'CreditCardInstallmentScheduleScreen' },
    async () => (await screens()).scheduleScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentScheduleDetailScreen,
    { routeName: 'CreditCardInstallmentScheduleDetailScreen' },
    async () => (await screens()).installmentScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentConvertScreen,
    { routeName: 'CreditCardInstallmentConvertScreen' },
    async () => (await screens()).convertScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentCongratulationScreen,
    { routeName: 'CreditCardInstallmentCongratulationScreen' },
    async () => (await screens()).convertedScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentCancelScreen,
    { routeName: 'CreditCardInstallmentCancelScreen' },
    async () => (await screens()).cancelPlanScreen,
  ),
  route(
    SelfServiceScreens.CreditCardInstallmentCancelSummaryScreen,
    { routeName: 'CreditCardInstallmentCancelSummaryScreen' },
    async () => (await screens()).planCancelledScreen,
  ),
  route(
    SelfServiceScreens.CreditCardContractsScreen,
    { routeName: 'credit_card_contracts' },
    async () => (await screens()).contractsScreen,
  ),
  route(
    SelfServiceScreens.CreditCardContractsDetailScreen,
    { routeName: 'credit_card_contracts_detail' },
    async () => (await screens()).documentScreen,
  ),
  route(
    Screens.CreditCardStatementsScreen,
    { routeName: 'CreditCardStatementsScreen' },
    async () => (await statements()).statementScreens('creditCard').list,
  ),
  route(
    SelfServiceScreens.CreditCardStatementsDetailScreen,
    { routeName: 'CreditCardStatementsDetailScreen' },
    async () => (await statements()).statementScreens('creditCard').document,
  ),
  route(
    SelfServiceScreens.CreditCardBillAndStatementsScreen,
    { routeName: 'credit_card_bill_and_statements' },
    async () => (await statements()).billScreens('creditCard').list,
  ),
  route(
    SelfServiceScreens.CreditCardBillAndStatementsDetailScreen,
    { routeName: 'credit_card_bill_and_statements_detail' },
    async () => (await statements()).billScreens('creditCard').detail,
  ),
  route(
    SelfServiceScreens.CreditCardBillAndStatementsDetailDocumentScreen,
    { routeName: 'credit_card_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('creditCard').document,
  ),
];
