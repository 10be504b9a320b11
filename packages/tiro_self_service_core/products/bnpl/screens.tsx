// What loads with the first screen about a buy-now-pay-later account.
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import type {
  ContractsDetailRouteArgs,
  PlanInstallmentRouteArgs,
  PlanScheduleRouteArgs,
} from '../../domain/screens.ts';
import { PlanInstallmentScreen } from '../../plans/PlanInstallmentScreen.tsx';
import { PlanScheduleScreen } from '../../plans/PlanScheduleScreen.tsx';
import { BnplScreen } from './account/BnplScreen.tsx';
import { BnplFacts } from './contracts/BnplFacts.tsx';
import { SubContractScreen } from './contracts/SubContractScreen.tsx';
import { EarlyRepaymentScreen } from './earlyRepayment/EarlyRepaymentScreen.tsx';
import { BnplPlansScreen } from './plans/BnplPlansScreen.tsx';
import { bnplPlanRules } from './plans/bnplPlanRules.ts';
import { BnplHistoryScreen } from './transactions/BnplHistoryScreen.tsx';
import { BnplTransactionScreen } from './transactions/BnplTransactionScreen.tsx';

/**
 * The route's arguments are passed on whole, as one contract prop, not spread like those of the
 * schedule below.
 */
export const accountScreen = (contract: ContractDetailRouteArgs) => <BnplScreen contract={contract} />;
/**
 * routes.ts picks these exports by name from the loaded module, so a renamed one has to be changed
 * there too.
 */
export const historyScreen = BnplHistoryScreen;
export const transactionScreen = BnplTransactionScreen;
export const plansScreen = BnplPlansScreen;
export const earlyRepaymentScreen = EarlyRepaymentScreen;
/**
 * The schedule screen is not specific to this product; bnplPlanRules makes it so. The rules come
 * after the spread, so nothing in the route's arguments can replace them.
 */
export const scheduleScreen = (shown: PlanScheduleRouteArgs) => (
  <PlanScheduleScreen {...shown} rules={bnplPlanRules} />
);
/**
 * Takes the same rules as the schedule, so an instalment has the same name and look in the list
 * and on its own page.
 */
export const installmentScreen = (shown: PlanInstallmentRouteArgs) => (
  <PlanInstallmentScreen {...shown} rules={bnplPlanRules} />
);

/**
 * Just the account number is taken from the route; the contract type is fixed here. BnplFacts gets
 * the number as well, and is handed over as a ready element for the shared screen to place.
 */
export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="bnpl"
    contract={{ accountNumber, contractType: 'bnpl' }}
    details={<BnplFacts accountNumber={accountNumber} />}
  />
);
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="bnpl" {...shown} appBarTestID="__BnplContractsDetailScreenAppBar__" />
);
export const subContractScreen = SubContractScreen;
