import { type ScreenArguments, screenType } from 'sarvo_core';
import type { RepaymentLoanContract, RepaymentRelContract } from 'tiro_domain';
import type { RepaymentMethodType } from './methods/RepaymentMethodType.ts';
import type { PaymentOrder } from './PaymentOrder.ts';
import type { RepaymentPtpContract, RepaymentPtpEvaluation } from './promise/PromiseToPay.ts';

export interface RepaymentSelectAmountCelRouteArgs extends ScreenArguments {
  readonly repaymentLoanContract: RepaymentLoanContract;
  readonly methodType: RepaymentMethodType;
}

export interface RepaymentSelectAmountRelRouteArgs extends ScreenArguments {
  readonly repaymentRelContract: RepaymentRelContract;
  readonly methodType: RepaymentMethodType;
}

export type RepaymentOnlinePaymentRouteArgs = ScreenArguments & Pick<PaymentOrder, 'amount' | 'contract'>;

export interface RepaymentPtpEligibilityCheckingRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
}

export interface RepaymentPtpRouteArgs extends ScreenArguments {
  readonly ptpContract: RepaymentPtpContract;
}

export interface RepaymentPtpSuccessRouteArgs extends ScreenArguments {
  readonly promise: RepaymentPtpEvaluation;
}

export interface RepaymentTransactionFailedRouteArgs extends ScreenArguments {
  /** A general one when left out. */
  readonly message?: string | undefined;
}

const screen = <A extends ScreenArguments | undefined = undefined, R = void>(name: string) =>
  screenType<A, R>('TiroRepayment', name);

/** The screens that only repayment opens, beside `RepaymentEntries`. */
export const RepaymentScreens = {
  RepaymentSelectAmountCelScreen: screen<RepaymentSelectAmountCelRouteArgs>('RepaymentSelectAmountCelScreen'),
  RepaymentSelectAmountRelScreen: screen<RepaymentSelectAmountRelRouteArgs>('RepaymentSelectAmountRelScreen'),
  RepaymentOnlinePaymentScreen: screen<RepaymentOnlinePaymentRouteArgs>('RepaymentOnlinePaymentScreen'),
  RepaymentNoLoanScreen: screen('RepaymentNoLoanScreen'),
  RepaymentTransactionFailedScreen: screen<RepaymentTransactionFailedRouteArgs | undefined>(
    'RepaymentTransactionFailedScreen',
  ),

  RepaymentPaymentSummaryScreen: screen<PaymentOrder>('RepaymentPaymentSummaryScreen'),
  RepaymentBankTransferScreen: screen<PaymentOrder>('RepaymentBankTransferScreen'),
  RepaymentBankTransferQrScreen: screen<PaymentOrder>('RepaymentBankTransferQrScreen'),

  RepaymentPtpEligibilityCheckingScreen: screen<RepaymentPtpEligibilityCheckingRouteArgs>(
    'RepaymentPtpEligibilityCheckingScreen',
  ),
  RepaymentPtpIntroductionScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpIntroductionScreen'),
  RepaymentPtpOptionsScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpOptionsScreen'),
  RepaymentPtpPaymentPlanScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpPaymentPlanScreen'),
  RepaymentPtpProcessingScreen: screen<RepaymentPtpEligibilityCheckingRouteArgs>(
    'RepaymentPtpProcessingScreen',
  ),
  RepaymentPtpSuccessScreen: screen<RepaymentPtpSuccessRouteArgs>('RepaymentPtpSuccessScreen'),
} as const;
