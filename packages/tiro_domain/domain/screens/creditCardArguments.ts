import type {
  CreditCardInstallmentOverview,
  CreditCardInstallmentPlanOverviewDetail,
  CreditCardIpConversionQuote,
  CreditCardTransaction,
  CreditCardTransferBackSimulation,
} from '../products/creditCard.ts';
import type { ContractsRouteArgs } from './contractArguments.ts';

export interface CreditCardTransactionHistoryRouteArguments extends ContractsRouteArgs {
  /** Opens the list of what can be paid in instalments. */
  readonly startOnFlexible: boolean;
}

export interface CreditCardTransactionDetailRouteArguments extends ContractsRouteArgs {
  readonly transaction: CreditCardTransaction;
}

export interface CreditCardTransactionCancelSummaryRouteArguments
  extends CreditCardTransactionDetailRouteArguments {
  readonly simulation: CreditCardTransferBackSimulation;
}

export interface CreditCardInstallmentCongratulationRouteArguments
  extends CreditCardTransactionDetailRouteArguments {
  /** What the customer chose. */
  readonly plan: CreditCardIpConversionQuote;
  readonly installmentId: string;
}

export interface CreditCardInstallmentScheduleRouteArguments extends ContractsRouteArgs {
  readonly detail: CreditCardInstallmentPlanOverviewDetail;
}

export interface CreditCardInstallmentScheduleDetailRouteArguments extends ContractsRouteArgs {
  readonly installmentId: string;
  readonly overview: CreditCardInstallmentOverview;
}
