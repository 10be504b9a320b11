interface BillService {
  readonly purchase: 'ebill' | 'eload';
  /** In analytics. */
  readonly category: 'electricity' | 'water' | 'mobile';
}

/** By the names that Payoo knows them by. */
export const billServices: Readonly<Record<string, BillService>> = {
  DIEN: { purchase: 'ebill', category: 'electricity' },
  NUOC: { purchase: 'ebill', category: 'water' },
  topup: { purchase: 'eload', category: 'mobile' },
};
