/*
 * Describes a customer who can sign in but has no cuid, no loans and no credit accounts in the
 * record.
 */
import type { Customer } from './Customer.ts';

export const registered: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0001',
  situation: 'registered, no product yet',
  firstName: 'Mai',
  middleName: 'Thị',
  lastName: 'Đỗ',
  phoneNumber: '0900000001',
  username: 'mai.do01',
  password: 'Tiro@2026',
  email: 'mai.do01@example.com',
  accessLevel: 'public',
  secondIds: { idCard: '079300000001', dateOfBirth: '1999-04-12' },
};
