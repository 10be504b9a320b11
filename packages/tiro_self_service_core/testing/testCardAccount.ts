import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import type {
  CreditCardData,
  CreditCardOverviewDetailData,
} from '../products/creditCard/CreditCardAccount.ts';

/** A credit-card account in use, but for these changes. */
export const testCardAccount = (
  creditCardData: CreditCardData = { cardStatus: 'active' },
  changes: Partial<CreditCardOverviewDetailData> = {},
): CreditCardOverviewDetailData => ({
  availableLimit: new Decimal(18_000_000),
  totalLimit: new Decimal(30_000_000),
  outstandingBalance: new Decimal(12_000_000),
  totalAmountDue: new Decimal(7_000_000),
  minimumAmountDue: new Decimal(350_000),
  recommendedPaymentDate: parseDateTime('2027-01-11T00:00:00'),
  contractStatus: 'active',
  accountStatus: 'active',
  currency: 'VND',
  isBlocked: false,
  isTerminated: false,
  overduePaymentAlert: false,
  creditCardData,
  firstName: '',
  middleName: '',
  lastName: '',
  ...changes,
});
