/*
 * Describes a customer who owes very little on two products. The loan has one of six instalments
 * left, so 30,000 remains to be paid in instalments, and the credit account has a single purchase
 * of 42,000 against a limit of 5,000,000.
 */
import type { Customer } from './Customer.ts';

export const smallDebts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0031',
  situation: 'debts too small for the usual minimum',
  firstName: 'Thảo',
  middleName: 'Thu',
  lastName: 'Lương',
  phoneNumber: '0900000031',
  username: 'thao.luong31',
  password: 'Tiro@2026',
  cuid: '90000031',
  accessLevel: 'public',
  secondIds: { idCard: '079191000031', dateOfBirth: '1991-04-14' },
  loans: [
    {
      contractNumber: '3402210310',
      type: 'mobile',
      product: 'Trả góp phụ kiện',
      goods: 'Tai nghe không dây',
      amount: 170_000,
      instalment: 30_000,
      interest: 1.5,
      term: 6,
      paid: 5,
      dueIn: 6,
    },
  ],
  accounts: [
    {
      kind: 'bnpl',
      accountNumber: '9100022100311',
      limit: 5_000_000,
      interest: 0,
      dueIn: 3,
      purchases: [{ daysAgo: 12, amount: 42_000, title: 'Ăn uống', merchant: 'Cà phê Góc Phố' }],
    },
  ],
};
