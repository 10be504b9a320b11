/*
 * Generates a long loan list for one customer, with contract numbers running from 3402300000 to
 * 3402300199. Index 0 alone gets a term of 360 instead of 24; the other terms and amounts are the
 * same throughout.
 */
import type { Customer } from './Customer.ts';

export const manyLoans: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0200',
  situation: 'two hundred loans, one of them over thirty years',
  firstName: 'Phú',
  middleName: 'Văn',
  lastName: 'Trịnh',
  phoneNumber: '0900000200',
  username: 'phu.trinh200',
  password: 'Tiro@2026',
  email: 'phu.trinh200@example.com',
  cuid: '90000200',
  accessLevel: 'public',
  secondIds: { idCard: '079090000200', dateOfBirth: '1990-11-03' },
  loans: Array.from({ length: 200 }, (_, index) => ({
    contractNumber: String(3402300000 + index),
    type: 'cash',
    product: 'Vay tiền mặt',
    amount: 30_000_000,
    instalment: 1_735_000,
    interest: 2.4,
    term: index === 0 ? 360 : 24,
    paid: 7,
    dueIn: 12,
  })),
};
