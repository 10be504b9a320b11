import type { Decimal } from 'decimal.js';
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { DateTime } from 'sarvo_shared_core';
import type {
  ContractDetailRouteArgs,
  ContractInfo,
  ContractsRouteArgs,
  ContractType,
  LoanContractsRouteArgs,
} from 'tiro_domain';
import type { ContractualDocument } from '../documents/ContractualDocument.ts';
import type { SeenDebt } from '../gateway/confirmDebt.ts';
import type { PaymentMode } from '../gateway/GatewayOrder.ts';
import type { BnplTransaction } from '../products/bnpl/BnplAccount.ts';
import type {
  CreditCardIpConversionQuote,
  CreditCardTransaction,
  CreditCardTransferBackSimulation,
} from '../products/creditCard/CreditCardTransaction.ts';
import type { Product } from '../products/FinancialCardState.ts';
import type { InstallmentPlan, PlanInstallment } from '../products/InstallmentPlan.ts';
import type { LoanInstallmentDetail } from '../products/loans/LoanDetail.ts';
import type { LumarDrawdownData } from '../products/lumar/LumarDrawdown.ts';
import type { VastroTransaction } from '../products/vastro/VastroAccount.ts';
import type { BillAndStatement, BillingPeriod } from '../statements/Bill.ts';

/** For the dial of an EMI account. */
export interface InstallmentDetailRouteArguments extends ScreenArguments {
  readonly accountNumber: string;
}

/** For a purchase by Pellor card that is paid in instalments. */
export interface EmiDetailRouteArguments extends ContractsRouteArgs {
  readonly title: string;
  readonly installmentPlanId: string;
  /** By which its documents are found. */
  readonly loanCode?: string | undefined;
}

/** For the payment gateway. */
export interface PaymentGateWayRouteArguments extends ScreenArguments {
  readonly amount: Decimal;
  readonly contractIds: readonly string[];
  /** What the payment is for, as the gateway is told. */
  readonly loanType: string;
  readonly currency: string;
  readonly isAmountEditable: boolean;
  /** Asked for anew before the gateway opens. */
  readonly debt?: SeenDebt;
}

/** For the page that stands in for the gateway where there is none. */
export interface GatewayPageRouteArguments extends ScreenArguments {
  readonly url: string;
  readonly returnAddress: string;
}

/** For what came of a payment at the gateway. */
export interface PaymentSuccessFailureRouteArguments extends ScreenArguments {
  readonly amount: Decimal;
  readonly currency: string;
  readonly contractNumber: string;
  readonly loanType: string;
  readonly transactionId: string;
  readonly paymentDateTime: DateTime;
  readonly transactionMode: PaymentMode;
  readonly isSuccess: boolean;
}

/** For the screen that shows a document of any product. */
export interface ContractsDetailRouteArgs extends ScreenArguments {
  readonly document: ContractualDocument;
  readonly contractNumber: string;
  readonly contractType: ContractType;
  /** What was bought with the loan, for analytics. */
  readonly commodityName?: string | undefined;
}

/** For what new customers read about their product. */
export interface ContractIntroRouteArguments extends ScreenArguments {
  readonly type: Product;
  readonly contractNumber: string;
}

/** For the screen that shows one instalment of a loan. */
export interface CelInstallmentsDetailRouteArgs extends ScreenArguments {
  readonly installment: LoanInstallmentDetail;
  readonly currency?: string | undefined;
  /** Where the customer can pay now. */
  readonly onRepay?: (() => void) | undefined;
}

/** For the document of one monthly statement. */
export interface StatementRouteArgs extends ContractsRouteArgs {
  readonly statement: BillingPeriod;
}

/** For the screens of one monthly bill. */
export interface BillRouteArgs extends ContractsRouteArgs {
  readonly bill: BillAndStatement;
}

/** For the screens of one transaction of a credit card. */
export interface CreditCardTransactionRouteArgs extends ContractsRouteArgs {
  readonly transaction: CreditCardTransaction;
}

/** For what the customer reads once an instalment plan was given up. */
export interface CreditCardCancelSummaryRouteArgs extends CreditCardTransactionRouteArgs {
  /** What they agreed to; none where the plan was given up elsewhere. */
  readonly simulation?: CreditCardTransferBackSimulation | undefined;
}

/** For what the customer reads once a transaction is paid in instalments. */
export interface CreditCardCongratulationRouteArgs extends CreditCardTransactionRouteArgs {
  /** What they chose; none where it may be something else that was agreed. */
  readonly quote?: CreditCardIpConversionQuote | undefined;
  /** None where the back-end has not named the new plan. */
  readonly installmentPlanId?: string | undefined;
}

/** For all instalments of a plan. */
export interface PlanScheduleRouteArgs extends ContractsRouteArgs {
  readonly plan: InstallmentPlan;
}

/** For one of them. */
export interface PlanInstallmentRouteArgs extends ContractsRouteArgs {
  readonly installment: PlanInstallment;
  readonly currency: string;
}

/** For a purchase that is paid later, or the plan that it is paid by. */
export interface BnplTransactionRouteArgs extends ContractsRouteArgs {
  readonly installmentPlanId?: string | undefined;
  /** Left out where only the plan is known. */
  readonly transaction?: BnplTransaction;
}

/** For what was signed for one such plan. */
export interface BnplSubcontractRouteArgs extends ContractsRouteArgs {
  readonly loanCode: string;
}

export interface CelOverviewRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
  readonly contractType: ContractType;
}

export interface VastroTransactionsDetailRouteArguments extends ContractsRouteArgs {
  readonly transaction: VastroTransaction;
}

/** For the screens of a Lumar credit line. */
export interface LumarRouteArguments extends ScreenArguments {
  readonly contractInfo: ContractInfo;
}

export interface LumarWithdrawalSummaryScreenArguments extends ScreenArguments {
  readonly data: LumarDrawdownData;
}

export interface LumarWithdrawalConfirmationScreenArguments extends LumarRouteArguments {
  readonly data: LumarDrawdownData;
}

export interface CreditCardTransactionHistoryRouteArguments extends ContractsRouteArgs {
  /** Opens the list of what is paid in instalments. */
  readonly startOnFlexible: boolean;
}

const selfService = screensOf('TiroSelfService');

/** Screens that only self-service opens. Those that other packages open too stand among `Screens`. */
export const SelfServiceScreens = {
  PosLoanDetailScreenNew: selfService<ContractDetailRouteArgs>('PosLoanDetailScreenNew'),
  LoanContractsDocumentsScreen: selfService<LoanContractsRouteArgs>('LoanContractsDocumentsScreen'),
  CelDetailsScreen: selfService<LoanContractsRouteArgs>('CelDetailsScreen'),
  CelOverviewScreen: selfService<CelOverviewRouteArgs>('CelOverviewScreen'),
  CelInstallmentsScreen: selfService<CelOverviewRouteArgs>('CelInstallmentsScreen'),
  CreditCardContractsScreen: selfService<ContractsRouteArgs>('CreditCardContractsScreen'),
  CreditCardTransactionHistoryV3Screen: selfService<CreditCardTransactionHistoryRouteArguments>(
    'CreditCardTransactionHistoryV3Screen',
  ),
  BnplDetailScreen: selfService<ContractDetailRouteArgs>('BnplDetailScreen'),
  BnplContractsScreen: selfService<ContractsRouteArgs>('BnplContractsScreen'),
  BnplStatementsScreen: selfService<ContractsRouteArgs>('BnplStatementsScreen'),
  VastroDetailScreen: selfService<ContractDetailRouteArgs>('VastroDetailScreen'),
  VastroContractsScreen: selfService<ContractsRouteArgs>('VastroContractsScreen'),
  VastroBillAndStatementsScreen: selfService<ContractsRouteArgs>('VastroBillAndStatementsScreen'),
  VastroTransactionsHistoryScreen: selfService<ContractsRouteArgs>('VastroTransactionsHistoryScreen'),
  VastroTransactionsDetailScreen: selfService<VastroTransactionsDetailRouteArguments>(
    'VastroTransactionsDetailScreen',
  ),
  LumarTransactionHistoryScreen: selfService<LumarRouteArguments>('LumarTransactionHistoryScreen'),
  LumarAutorizationsScreen: selfService<LumarRouteArguments>('LumarAutorizationsScreen'),
  LumarBillsScreen: selfService<LumarRouteArguments>('LumarBillsScreen'),
  LumarRepayScreen: selfService<LumarRouteArguments>('LumarRepayScreen'),
  LumarWithdrawalScreen: selfService<LumarRouteArguments>('LumarWithdrawalScreen'),
  LumarWithdrawalSummaryScreen: selfService<LumarWithdrawalSummaryScreenArguments>(
    'LumarWithdrawalSummaryScreen',
  ),
  LumarWithdrawalConfirmationScreen: selfService<LumarWithdrawalConfirmationScreenArguments>(
    'LumarWithdrawalConfirmationScreen',
  ),
  PellorDetailScreen: selfService<ContractDetailRouteArgs>('PellorDetailScreen'),

  SelfServiceMenuScreen: selfService('SelfServiceMenuScreen'),
  /** Closes with true once the customer has read it. */
  ContractIntroScreen: selfService<ContractIntroRouteArguments, boolean>('ContractIntroScreen'),
  PosLoanDetailScreen: selfService<ContractDetailRouteArgs>('PosLoanDetailScreen'),
  CreditCardAutorizationsScreen: selfService<ContractsRouteArgs>('CreditCardAutorizationsScreen'),
  CreditCardTransactionDetailScreen: selfService<CreditCardTransactionRouteArgs>(
    'CreditCardTransactionDetailScreen',
  ),
  CreditCardInstallmentScheduleScreen: selfService<PlanScheduleRouteArgs>(
    'CreditCardInstallmentScheduleScreen',
  ),
  CreditCardInstallmentScheduleDetailScreen: selfService<PlanInstallmentRouteArgs>(
    'CreditCardInstallmentScheduleDetailScreen',
  ),
  CreditCardInstallmentConvertScreen: selfService<CreditCardTransactionRouteArgs>(
    'CreditCardInstallmentConvertScreen',
  ),
  CreditCardInstallmentCongratulationScreen: selfService<CreditCardCongratulationRouteArgs>(
    'CreditCardInstallmentCongratulationScreen',
  ),
  CreditCardInstallmentCancelScreen: selfService<CreditCardTransactionRouteArgs>(
    'CreditCardInstallmentCancelScreen',
  ),
  CreditCardInstallmentCancelSummaryScreen: selfService<CreditCardCancelSummaryRouteArgs>(
    'CreditCardInstallmentCancelSummaryScreen',
  ),
  CreditCardContractsDetailScreen: selfService<ContractsDetailRouteArgs>('CreditCardContractsDetailScreen'),
  CreditCardStatementsDetailScreen: selfService<StatementRouteArgs>('CreditCardStatementsDetailScreen'),
  CreditCardBillAndStatementsScreen: selfService<ContractsRouteArgs>('CreditCardBillAndStatementsScreen'),
  CreditCardBillAndStatementsDetailScreen: selfService<BillRouteArgs>(
    'CreditCardBillAndStatementsDetailScreen',
  ),
  CreditCardBillAndStatementsDetailDocumentScreen: selfService<BillRouteArgs>(
    'CreditCardBillAndStatementsDetailDocumentScreen',
  ),
  BnplTransactionsDetailScreen: selfService<BnplTransactionRouteArgs>('BnplTransactionsDetailScreen'),
  BnplInstallmentsScreen: selfService<ContractsRouteArgs>('BnplInstallmentsScreen'),
  BnplEarlyRepaymentScreen: selfService<ContractsRouteArgs>('BnplEarlyRepaymentScreen'),
  BnplInstallmentScheduleScreen: selfService<PlanScheduleRouteArgs>('BnplInstallmentScheduleScreen'),
  BnplInstallmentScheduleDetailScreen: selfService<PlanInstallmentRouteArgs>(
    'BnplInstallmentScheduleDetailScreen',
  ),
  BnplContractsDetailScreen: selfService<ContractsDetailRouteArgs>('BnplContractsDetailScreen'),
  BnplSubcontractDetailScreen: selfService<BnplSubcontractRouteArgs>('BnplSubcontractDetailScreen'),
  BnplStatementsDetailScreen: selfService<StatementRouteArgs>('BnplStatementsDetailScreen'),
  VastroContractsDetailScreen: selfService<ContractsDetailRouteArgs>('VastroContractsDetailScreen'),
  VastroBillAndStatementsDetailScreen: selfService<BillRouteArgs>('VastroBillAndStatementsDetailScreen'),
  VastroBillAndStatementsDetailDocumentScreen: selfService<BillRouteArgs>(
    'VastroBillAndStatementsDetailDocumentScreen',
  ),
  LumarStatementsScreen: selfService<ContractsRouteArgs>('LumarStatementsScreen'),
  LumarStatementsDetailScreen: selfService<StatementRouteArgs>('LumarStatementsDetailScreen'),
  LumarContractsDetailScreenNew: selfService<ContractsDetailRouteArgs>('LumarContractsDetailScreenNew'),
  PellorDetailScreenOld: selfService<ContractDetailRouteArgs>('PellorDetailScreenOld'),
  PellorTransactionHistoryScreen: selfService<ContractsRouteArgs>('PellorTransactionHistoryScreen'),
  PellorTransactionDetailScreen: selfService<EmiDetailRouteArguments>('PellorTransactionDetailScreen'),
  PellorInstalmentDetailScreen: selfService<EmiDetailRouteArguments>('PellorInstalmentDetailScreen'),
  PellorInstalmentContractsScreen: selfService<EmiDetailRouteArguments>('PellorInstalmentContractsScreen'),
  PellorContractsDetailScreen: selfService<ContractsDetailRouteArgs>('PellorContractsDetailScreen'),
  PellorDetailContractsDetailScreen: selfService<ContractsDetailRouteArgs>(
    'PellorDetailContractsDetailScreen',
  ),
  PellorStatementsScreen: selfService<ContractsRouteArgs>('PellorStatementsScreen'),
  PellorStatementsDetailScreen: selfService<StatementRouteArgs>('PellorStatementsDetailScreen'),
  InstallmentDetailScreen: selfService<InstallmentDetailRouteArguments>('InstallmentDetailScreen'),
  CelInstallmentsDetailScreen: selfService<CelInstallmentsDetailRouteArgs>('CelInstallmentsDetailScreen'),
  LoanContractsDetailScreen: selfService<ContractsDetailRouteArgs>('LoanContractsDetailScreen'),
  PaymentModeSelectionScreen: selfService<PaymentGateWayRouteArguments>('PaymentModeSelectionScreen'),
  /** Closes with the gateway's answer. */
  GatewayPageScreen: selfService<GatewayPageRouteArguments, string>('GatewayPageScreen'),
  PaymentSuccessFaliureScreen: selfService<PaymentSuccessFailureRouteArguments>(
    'PaymentSuccessFaliureScreen',
  ),
} as const;
