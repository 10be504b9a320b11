import type { ContractsRouteArgs } from './contractArguments.ts';

export interface CreditCardTransactionHistoryRouteArguments extends ContractsRouteArgs {
  /** Opens the list of what is paid in instalments. */
  readonly startOnFlexible: boolean;
}
