/*
 * Lets callers ask for vouchers without knowing their source; type and token share a name, so one
 * import serves for both.
 */
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { RepaymentFailure } from '../RepaymentFailure.ts';
import type { RepaymentVoucher } from './RepaymentVoucher.ts';

export interface IPromotionRepository {
  fetchVouchers(): Promise<Result<readonly RepaymentVoucher[], RepaymentFailure>>;
}
export const IPromotionRepository = token<IPromotionRepository>('IPromotionRepository');
