import { type ScreenArguments, screenType } from 'sarvo_core';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentBank } from './methods/RepaymentBank.ts';
import type { RepaymentMethodType } from './methods/RepaymentMethodType.ts';
import type { PaymentOrder } from './PaymentOrder.ts';
import type { RepaymentPtpContract, RepaymentPtpEvaluation } from './promise/PromiseToPay.ts';
import type { RepaymentVoucher } from './vouchers/RepaymentVoucher.ts';

export interface RepaymentSelectAmountRouteArgs extends ScreenArguments {
  readonly contract: RepaymentContract;
  readonly methodType: Exclude<RepaymentMethodType, 'cash'>;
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

export interface RepaymentBankingAppRouteArgs extends ScreenArguments {
  readonly selectedBank?: RepaymentBank | undefined;
}

export interface RepaymentPromotionDetailRouteArgs extends ScreenArguments {
  readonly selectedVoucher: RepaymentVoucher;
  readonly isApplied: boolean;
}

const screen = <A extends ScreenArguments | undefined = undefined, R = void>(name: string) =>
  screenType<A, R>('TiroRepayment', name);

/** The screens that only repayment opens, beside `RepaymentEntries`. */
export const RepaymentScreens = {
  RepaymentSelectAmountCelScreen: screen<RepaymentSelectAmountRouteArgs>('RepaymentSelectAmountCelScreen'),
  RepaymentSelectAmountRelScreen: screen<RepaymentSelectAmountRouteArgs>('RepaymentSelectAmountRelScreen'),
  RepaymentOnlinePaymentScreen: screen<RepaymentOnlinePaymentRouteArgs>('RepaymentOnlinePaymentScreen'),
  RepaymentNoLoanScreen: screen('RepaymentNoLoanScreen'),
  RepaymentTransactionFailedScreen: screen('RepaymentTransactionFailedScreen'),

  RepaymentBankingAppScreen: screen<RepaymentBankingAppRouteArgs, RepaymentBank>('RepaymentBankingAppScreen'),
  /** Closes with whether the voucher is to be used. */
  RepaymentPromotionDetailScreen: screen<RepaymentPromotionDetailRouteArgs, boolean>(
    'RepaymentPromotionDetailScreen',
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
