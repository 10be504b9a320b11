// What loads with the first screen about a credit-card account.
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
import { CreditCardScreen } from './account/CreditCardScreen.tsx';
import { CardFacts } from './CardFacts.tsx';
import { CancelPlanScreen } from './plan/CancelPlanScreen.tsx';
import { ConvertedScreen } from './plan/ConvertedScreen.tsx';
import { ConvertScreen } from './plan/ConvertScreen.tsx';
import { cardPlanRules } from './plan/cardPlanRules.ts';
import { PlanCancelledScreen } from './plan/PlanCancelledScreen.tsx';
import { CardAuthorizationsScreen, CardHistoryScreen } from './transactions/CardHistoryScreen.tsx';
import { CardTransactionScreen } from './transactions/CardTransactionScreen.tsx';

/**
 * The route arguments go in whole as the `contract` prop, unlike the plan screens below, where
 * they are spread into separate props.
 */
export const accountScreen = (contract: ContractDetailRouteArgs) => <CreditCardScreen contract={contract} />;
/**
 * Screens whose props already match their route arguments are exported as they are, without a
 * wrapper. The export names are what the loaders in `routes.ts` pick.
 */
export const historyScreen = CardHistoryScreen;
export const authorizationsScreen = CardAuthorizationsScreen;
export const transactionScreen = CardTransactionScreen;
/**
 * The schedule screen is shared between products; `rules` is what makes it speak of credit cards.
 * It comes after the spread, so a route argument of that name could not replace it.
 */
export const scheduleScreen = (shown: PlanScheduleRouteArgs) => (
  <PlanScheduleScreen {...shown} rules={cardPlanRules} />
);
/**
 * Uses the same rules as the schedule, so an instalment is named and tracked alike on both.
 */
export const installmentScreen = (shown: PlanInstallmentRouteArgs) => (
  <PlanInstallmentScreen {...shown} rules={cardPlanRules} />
);

export const convertScreen = ConvertScreen;
export const convertedScreen = ConvertedScreen;
export const cancelPlanScreen = CancelPlanScreen;
export const planCancelledScreen = PlanCancelledScreen;

/**
 * The route gives just an account number, so the contract type is filled in here, and the card's
 * own facts are passed as a ready element for the shared screen to place.
 */
export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="creditCard"
    contract={{ accountNumber, contractType: 'creditCard' }}
    details={<CardFacts accountNumber={accountNumber} />}
  />
);
/**
 * Here `product` precedes the spread, so a `product` among the route arguments would win over it.
 */
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="creditCard" {...shown} />
);
