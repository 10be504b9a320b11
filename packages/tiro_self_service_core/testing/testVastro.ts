import { Decimal } from 'decimal.js';
import type { VastroOverviewDetailData } from '../products/vastro/VastroAccount.ts';

/** A credit line in use, but for these changes. */
export const testVastro = (changes: Partial<VastroOverviewDetailData> = {}): VastroOverviewDetailData => ({
  availableLimit: new Decimal(4_000_000),
  outstandingAmount: new Decimal(6_000_000),
  totalLimit: new Decimal(10_000_000),
  contractStatus: 'active',
  accountStatus: 'active',
  currency: 'VND',
  isBlocked: false,
  isOverdue: false,
  firstName: '',
  middleName: '',
  lastName: '',
  ...changes,
});
