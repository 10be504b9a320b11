import { accountsIn, fewPurchases, manyPurchases } from './accountStates.ts';
import type { Customer } from './Customer.ts';

/** An account in each state that its page tells apart. */
export const cardAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0041',
  situation: 'an account of each kind that a credit card can have',
  firstName: 'Ngân',
  middleName: 'Kim',
  lastName: 'Đặng',
  phoneNumber: '0900000041',
  username: 'ngan.dang41',
  password: 'Tiro@2026',
  email: 'ngan.dang41@example.com',
  cuid: '90000041',
  accessLevel: 'public',
  secondIds: { idCard: '079190000041', dateOfBirth: '1990-05-17' },
  accounts: accountsIn(
    {
      '01': {},
      '02': { purchases: manyPurchases, limit: 80_000_000 },
      '03': { purchases: [] },
      '04': { dueIn: -6 },
      '05': { dueIn: -40, block: 'COLLECTION' },
      '06': { block: 'CUSTOMER' },
      '07': { block: 'BANK' },
      '08': { block: 'LOST' },
      '09': { paid: 20_000_000 },
      '10': { end: 'closing' },
      '11': { end: 'paidOff' },
      '12': { end: 'closed', purchases: fewPurchases.slice(1, 3) },
    },
    (end) => ({
      kind: 'creditCard',
      accountNumber: `61000221041${end}`,
      card: { lastDigits: `41${end}` },
    }),
  ),
};
