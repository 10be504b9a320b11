/*
 * Gives a component the voucher repository that belongs to the core's di.
 */
import { useSarvoCore } from 'sarvo_core';
import { type VoucherRepository, voucherRepository } from '../infrastructure/voucherRepository.ts';

export function useVouchers(): VoucherRepository {
  return voucherRepository(useSarvoCore().di);
}
