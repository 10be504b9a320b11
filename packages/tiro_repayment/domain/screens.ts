/*
 * Names the screens that repayment opens and ties each one to the arguments it takes and, for a
 * few, to the value it closes with. The interfaces describe those arguments, and
 * `RepaymentScreens` passes them as type parameters, so an opener that gives the wrong data fails
 * to compile. Screens that work on a complete order take `PaymentOrder` itself instead of a type
 * of their own. Nothing is loaded or decided here.
 */
import type { Decimal } from 'decimal.js';
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { Temporal } from 'temporal-polyfill';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentBank } from './methods/RepaymentBank.ts';
import type { RepaymentMethodType } from './methods/RepaymentMethodType.ts';
import type { PaymentOrder } from './PaymentOrder.ts';
import type { BegunPayment } from './payment/BegunPayment.ts';
import type { PaymentAnswer } from './payment/PaymentAnswer.ts';
import type { OnlineMethod } from './payment/providers.ts';
import type { RepaymentPtpContract, RepaymentPtpEvaluation } from './promise/PromiseToPay.ts';
import type { RepaymentVoucher } from './vouchers/RepaymentVoucher.ts';

export interface RepaymentSelectAmountRouteArgs extends ScreenArguments {
  readonly contract: RepaymentContract;
  /**
   * Cash is left out by type, so an opener has to narrow the method before it can ask for an
   * amount.
   */
  readonly methodType: Exclude<RepaymentMethodType, 'cash'>;
}

/**
 * Picked from `PaymentOrder`, so a change to the type of its amount or contract carries over to
 * this screen.
 */
export type RepaymentOnlinePaymentRouteArgs = ScreenArguments & Pick<PaymentOrder, 'amount' | 'contract'>;

/**
 * The number is enough, because `getPtpEligibility` asks the lender with nothing else. Screens
 * with `RepaymentPtpRouteArgs` are handed the mapped contract instead.
 */
export interface RepaymentPtpEligibilityCheckingRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
}

/**
 * The day has to be passed even when it is unknown: the key is required and only its value may be
 * undefined, so no opener can forget it unnoticed.
 */
export interface PromiseProcessingArguments extends RepaymentPtpEligibilityCheckingRouteArgs {
  /** The day for which the customer has promised to pay. */
  readonly promisedDay: Temporal.PlainDate | undefined;
}

/**
 * Shared by the introduction, the options and the payment plan, so one mapped contract can be
 * handed along without asking the lender again.
 */
export interface RepaymentPtpRouteArgs extends ScreenArguments {
  readonly ptpContract: RepaymentPtpContract;
}

/**
 * Holds the lender's evaluation, which is what `submitPtpEvaluation` yields, and not the
 * `PromiseToPay` that was sent.
 */
export interface RepaymentPtpSuccessRouteArgs extends ScreenArguments {
  readonly promise: RepaymentPtpEvaluation;
}

export interface RepaymentBankingAppRouteArgs extends ScreenArguments {
  /**
   * May be left out or passed as undefined. The screen closes with a `RepaymentBank`, so the
   * choice comes back as its result and not through these arguments.
   */
  readonly selectedBank?: RepaymentBank | undefined;
}

export interface RepaymentPromotionDetailRouteArgs extends ScreenArguments {
  readonly selectedVoucher: RepaymentVoucher;
  /**
   * The state on opening only; what the customer decides comes back as the boolean that the screen
   * closes with.
   */
  readonly isApplied: boolean;
}

/**
 * Both addresses have to belong to the same payment, since the return address may hold that
 * payment's mark.
 */
export interface ProviderPageRouteArgs extends ScreenArguments {
  readonly method: OnlineMethod;
  readonly url: string;
  /** Where the page sends customers who are done: an address, or a host alone. */
  readonly returnAddress: string;
}

export interface RepaymentTransactionSuccessRouteArgs extends ScreenArguments {
  readonly contractNo: string;
  /**
   * Required as a key, though its value may be undefined, so the screen has to cope with a payment
   * whose amount isn't known.
   */
  readonly amount: Decimal | undefined;
  /** Local time. */
  readonly date: Temporal.PlainDateTime;
  readonly provider: string;
  readonly transactionNo: string;
}

export interface RepaymentTransactionFailedRouteArgs extends ScreenArguments {
  /** What went wrong with a payment. Without one there was none, and home is the only way. */
  readonly message?: string;
  /** What could be paid for can't be asked without a network. */
  readonly isOffline?: boolean;
}

export interface RepaymentCheckResultRouteArgs extends ScreenArguments {
  readonly payment: BegunPayment;
}

/**
 * Every entry below is made by this one function, under the same feature name. The key and the
 * text of an entry are written separately, so a rename has to change both.
 */
const screen = screensOf('TiroRepayment');

/** The screens that only repayment opens, beside `RepaymentEntries`. */
export const RepaymentScreens = {
  RepaymentSelectAmountCelScreen: screen<RepaymentSelectAmountRouteArgs>('RepaymentSelectAmountCelScreen'),
  RepaymentSelectAmountRelScreen: screen<RepaymentSelectAmountRouteArgs>('RepaymentSelectAmountRelScreen'),
  RepaymentOnlinePaymentScreen: screen<RepaymentOnlinePaymentRouteArgs>('RepaymentOnlinePaymentScreen'),
  RepaymentNoLoanScreen: screen('RepaymentNoLoanScreen'),
  RepaymentTransactionFailedScreen: screen<RepaymentTransactionFailedRouteArgs | undefined>(
    'RepaymentTransactionFailedScreen',
  ),
  RepaymentTransactionSuccessScreen: screen<RepaymentTransactionSuccessRouteArgs>(
    'RepaymentTransactionSuccessScreen',
  ),
  RepaymentCheckResultScreen: screen<RepaymentCheckResultRouteArgs>('RepaymentCheckResultScreen'),

  RepaymentBankingAppScreen: screen<RepaymentBankingAppRouteArgs, RepaymentBank>('RepaymentBankingAppScreen'),
  /** Closes with whether the voucher is to be used. */
  RepaymentPromotionDetailScreen: screen<RepaymentPromotionDetailRouteArgs, boolean>(
    'RepaymentPromotionDetailScreen',
  ),

  ProviderPageScreen: screen<ProviderPageRouteArgs, PaymentAnswer>('ProviderPageScreen'),
  RepaymentPaymentSummaryScreen: screen<PaymentOrder>('RepaymentPaymentSummaryScreen'),
  RepaymentBankTransferScreen: screen<PaymentOrder>('RepaymentBankTransferScreen'),
  RepaymentBankTransferQrScreen: screen<PaymentOrder>('RepaymentBankTransferQrScreen'),

  RepaymentPtpEligibilityCheckingScreen: screen<RepaymentPtpEligibilityCheckingRouteArgs>(
    'RepaymentPtpEligibilityCheckingScreen',
  ),
  RepaymentPtpIntroductionScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpIntroductionScreen'),
  RepaymentPtpOptionsScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpOptionsScreen'),
  RepaymentPtpPaymentPlanScreen: screen<RepaymentPtpRouteArgs>('RepaymentPtpPaymentPlanScreen'),
  RepaymentPtpProcessingScreen: screen<PromiseProcessingArguments>('RepaymentPtpProcessingScreen'),
  RepaymentPtpSuccessScreen: screen<RepaymentPtpSuccessRouteArgs>('RepaymentPtpSuccessScreen'),
} as const;
