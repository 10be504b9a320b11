/*
 * Describes a customer with a new loan on which nothing is paid yet. The loan is marked isNew and
 * the customer mustVisitShop, so the contract and the need to go to a shop appear together.
 */
import type { Customer } from './Customer.ts';

export const unsigned: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0018',
  situation: 'contract to sign, but papers are missing',
  firstName: 'Sơn',
  middleName: 'Thái',
  lastName: 'Đặng',
  phoneNumber: '0900000018',
  username: 'son.dang18',
  password: 'Tiro@2026',
  email: 'son.dang18@example.com',
  cuid: '90000018',
  accessLevel: 'public',
  secondIds: { idCard: '079092000018', dateOfBirth: '1992-10-03' },
  mustVisitShop: true,
  loans: [
    {
      contractNumber: '3402210181',
      type: 'cash',
      product: 'Vay tiền mặt',
      amount: 20_000_000,
      instalment: 2_060_000,
      interest: 2,
      term: 12,
      paid: 0,
      dueIn: 30,
      isNew: true,
    },
  ],
};
