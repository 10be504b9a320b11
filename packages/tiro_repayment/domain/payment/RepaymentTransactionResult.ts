/** The last payment that was begun on this device, so that its outcome can be found out after a restart. */
export interface RepaymentTransactionResult {
  readonly transactionId: string;
  readonly contractNo: string;
  readonly customerName: string;
  readonly totalAmount: number;
  /** "2024-05-01 14:03:09", local time. */
  readonly dateProcessed: string;
  /** The provider's name. */
  readonly paymentOption: string;
  readonly transactionNo: string;
  readonly isEWallet: boolean;
}
