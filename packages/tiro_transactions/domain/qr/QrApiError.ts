/*
 * Sets what the app can ask about a scanned order: the order itself, whether the pay-later account
 * may pay it, and its instalment offers. Answers come as a Result, so callers must check for
 * failure before using the value.
 */
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { KivoOffer, KivoPaymentEligibility, QrPayment, QrTransaction } from './QrPayment.ts';

/** Why it failed makes no difference to the customer. */
export type QrApiError = Failure<'unexpected'>;

export interface IQrRepository {
  getTransaction(transactionId: string): Promise<Result<QrTransaction, QrApiError>>;
  checkEligibility(payment: QrPayment): Promise<Result<KivoPaymentEligibility, QrApiError>>;
  getOffers(payment: QrPayment): Promise<Result<readonly KivoOffer[], QrApiError>>;
}
export const IQrRepository = token<IQrRepository>('IQrRepository');
