/*
 * Describes a customer with a single cash loan, written out in full. Seven of its 24 instalments
 * are paid and the next is due in 12 days, so nothing is late.
 */
import type { Customer } from './Customer.ts';

export const oneLoan: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0002',
  situation: 'one cash loan, paid on time',
  firstName: 'Nam',
  middleName: 'Văn',
  lastName: 'Bùi',
  phoneNumber: '0900000002',
  username: 'nam.bui02',
  password: 'Tiro@2026',
  email: 'nam.bui02@example.com',
  cuid: '90000002',
  accessLevel: 'public',
  secondIds: { idCard: '079090000002', dateOfBirth: '1990-11-03' },
  loans: [
    {
      contractNumber: '3402210045',
      type: 'cash',
      product: 'Vay tiền mặt',
      amount: 30_000_000,
      instalment: 1_735_000,
      interest: 2.4,
      term: 24,
      paid: 7,
      dueIn: 12,
    },
  ],
};
