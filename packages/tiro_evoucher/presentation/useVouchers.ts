import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { type VoucherRepository, voucherRepository } from '../infrastructure/voucherRepository.ts';

export function useVouchers(): VoucherRepository {
  const { di } = useSarvoCore();
  const [vouchers] = useState(() => voucherRepository(di));
  return vouchers;
}
