import type { Decimal } from 'decimal.js';
import type { PaymentLink } from './paymentLink.ts';

export interface QrAmount {
  readonly amount: Decimal;
  readonly currency: string;
}

/** A merchant's order, as the back-end holds it. */
export interface QrTransaction {
  readonly transactionId: string;
  /** `invalid`: paid already, cancelled or refused. */
  readonly state: 'payable' | 'expired' | 'invalid';
  readonly merchantName: string;
  readonly originalFinalAmount: QrAmount;
  readonly finalAmount: QrAmount;
}

/** An order, and the pay-later account that is to pay it. */
export interface QrPayment extends Omit<PaymentLink, 'transactionId'> {
  readonly transaction: QrTransaction;
  readonly contractNumber: string;
}

export interface KivoPaymentEligibility {
  readonly isPaymentEligible: boolean;
  readonly availableLimit: Decimal;
}

/** One way to pay an order in instalments. */
export interface KivoOffer {
  readonly code: string;
  readonly numberOfInstallments: number;
  /** 0.02 is 2 %. */
  readonly interestRate: number;
  /** What is paid on top of the order. */
  readonly differenceAmount: Decimal;
  readonly monthlyInstallmentAmount: Decimal;
  readonly totalLoanAmount: Decimal;
}
