import { accountsIn, manyPurchases } from './accountStates.ts';
import type { Customer } from './Customer.ts';

/** An account in each state that its page tells apart. */
export const vastroAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0042',
  situation: 'a Vastro credit line of each kind',
  firstName: 'Quân',
  middleName: 'Anh',
  lastName: 'Hồ',
  phoneNumber: '0900000042',
  username: 'quan.ho42',
  password: 'Tiro@2026',
  email: 'quan.ho42@example.com',
  cuid: '90000042',
  accessLevel: 'public',
  secondIds: { idCard: '079092000042', dateOfBirth: '1992-08-09' },
  accounts: accountsIn(
    {
      '01': {},
      '02': { purchases: manyPurchases, limit: 80_000_000 },
      '03': { purchases: [] },
      '04': { dueIn: -6 },
      '05': { dueIn: -40, block: 'COLLECTION' },
      '06': { block: 'ACTIVATION_CONTROL' },
      '07': { block: 'SUSPECTED_CUSTOMER_FRAUD' },
      '08': { block: 'LOST_PHONE' },
      '09': { paid: 20_000_000 },
      '10': { limit: 10_000_000 },
      '11': { end: 'paidOff' },
      '12': { end: 'closed' },
    },
    (end) => ({ kind: 'vastro', accountNumber: `62000221042${end}` }),
  ),
};
