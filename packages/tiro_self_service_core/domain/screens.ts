import type { Decimal } from 'decimal.js';
import { type ScreenArguments, screenType } from 'sarvo_core';
import type { ContractDetailRouteArgs, ContractType, LoanInstallmentDetail } from 'tiro_domain';
import type { ContractualDocument } from './documents/ContractualDocument.ts';

interface InstallmentDetailRouteArguments extends ScreenArguments {
  readonly accountNumber: string;
}

interface PaymentGateWayRouteArguments extends ScreenArguments {
  readonly amount: Decimal;
  readonly contractIds: readonly string[];
  /** What the payment is for, as the gateway is told. */
  readonly loanType: string;
  readonly currency: string;
  readonly isAmountEditable: boolean;
}

/** For the screen that shows a document of any product. */
export interface ContractsDetailRouteArgs extends ScreenArguments {
  readonly document: ContractualDocument;
  readonly contractNumber: string;
  readonly contractType: ContractType;
  /** What was bought with the loan, for analytics. */
  readonly commodityName?: string | undefined;
}

/** For the screen that shows one instalment of a loan. */
export interface CelInstallmentsDetailRouteArgs extends ScreenArguments {
  readonly installment: LoanInstallmentDetail;
  readonly currency?: string | undefined;
}

const selfService = <A extends ScreenArguments | undefined>(screen: string) =>
  screenType<A>('TiroSelfService', screen);

/** Screens that only self-service opens, beside those that `Screens` names. */
export const SelfServiceScreens = {
  PaylaterOverviewScreen: selfService<ContractDetailRouteArgs>('PaylaterOverviewScreen'),
  PellorDetailScreenOld: selfService<ContractDetailRouteArgs>('PellorDetailScreenOld'),
  InstallmentDetailScreen: selfService<InstallmentDetailRouteArguments>('InstallmentDetailScreen'),
  CelInstallmentsDetailScreen: selfService<CelInstallmentsDetailRouteArgs>('CelInstallmentsDetailScreen'),
  LoanContractsDetailScreen: selfService<ContractsDetailRouteArgs>('LoanContractsDetailScreen'),
  HelpCenterScreen: screenType('TiroContent', 'HelpCenterScreen'),
  FaqMenuScreen: screenType('TiroContent', 'FaqMenuScreen'),
  PaymentModeSelectionScreen: selfService<PaymentGateWayRouteArguments>('PaymentModeSelectionScreen'),
  ContactUsScreen: screenType('TiroContent', 'ContactUsScreen'),
  MakeAPaymentScreen: screenType('TiroTransactions', 'MakeAPaymentScreen'),
} as const;
