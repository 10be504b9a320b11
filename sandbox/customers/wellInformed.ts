/*
 * Describes a customer without loans or accounts in the record; hasFullInbox stands for the
 * messages, which are not listed here.
 */
import type { Customer } from './Customer.ts';

export const wellInformed: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0050',
  situation: 'two hundred messages in the inbox',
  firstName: 'Thảo',
  middleName: 'Thị',
  lastName: 'Vũ',
  phoneNumber: '0900000050',
  username: 'thao.vu50',
  password: 'Tiro@2026',
  email: 'thao.vu50@example.com',
  cuid: '90000050',
  accessLevel: 'public',
  secondIds: { idCard: '079190000050', dateOfBirth: '1990-11-03' },
  hasFullInbox: true,
};
