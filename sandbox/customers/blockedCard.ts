/*
 * Describes a customer whose only account is a blocked credit card and who must prove a new device
 * by a code.
 */
import type { Customer } from './Customer.ts';

/**
 * The block sits on the account, not on its card seed. Purchases run from the latest, 6 days ago,
 * to the oldest, 9 days ago.
 */
export const blockedCard: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0005',
  situation: 'a blocked credit card; signs in with a one-time code',
  firstName: 'Hương',
  middleName: 'Thu',
  lastName: 'Lương',
  phoneNumber: '0900000005',
  username: 'huong.luong05',
  password: 'Tiro@2026',
  email: 'huong.luong05@example.com',
  cuid: '90000005',
  accessLevel: 'public',
  codeOnNewDevice: true,
  secondIds: { idCard: '079195000005', dateOfBirth: '1995-09-30' },
  accounts: [
    {
      kind: 'creditCard',
      accountNumber: '6100022100521',
      limit: 20_000_000,
      interest: 3,
      dueIn: 18,
      block: 'CUSTOMER',
      card: { lastDigits: '4417' },
      purchases: [
        { daysAgo: 6, amount: 365_000, title: 'Ăn uống', merchant: 'Quán Sen Vàng' },
        { daysAgo: 9, amount: 1_250_000, title: 'Mua sắm', merchant: 'Siêu thị Bến Xanh' },
      ],
    },
  ],
};
