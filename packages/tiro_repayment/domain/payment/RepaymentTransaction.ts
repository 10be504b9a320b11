import type { Decimal } from 'decimal.js';

/** A payment as the back-end knows it. */
export interface RepaymentTransaction {
  readonly kubTransactionId?: string | undefined;
  readonly pcsTransactionId?: string | undefined;
  readonly partnerTransactionId?: string | undefined;
  readonly contractNumber?: string | undefined;
  readonly amount?: Decimal | undefined;
  /** "InProgress", "Success", "Failed" or "Cancelled". */
  readonly paymentStatus?: string | undefined;
}

/** A payment that can now be made with its provider. */
export interface CreatedPayment {
  /** Blank where the back-end has told none. Then nobody can ask it what became of the payment. */
  readonly transactionId: string;
  /** What opens it: a page, a link into the provider's app, or what its SDK asks for. */
  readonly openingToken: string;
}
