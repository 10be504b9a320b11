/*
 * Holds one customer record with a cuid but no email, identified by an identity card and a date of
 * birth.
 */
import type { Customer } from './Customer.ts';

export const overdue: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0004',
  situation: 'an instalment overdue',
  firstName: 'Hải',
  middleName: 'Đức',
  lastName: 'Phan',
  phoneNumber: '0900000004',
  username: 'hai.phan04',
  password: 'Tiro@2026',
  cuid: '90000004',
  accessLevel: 'public',
  secondIds: { idCard: '079085000004', dateOfBirth: '1985-07-19' },
};
