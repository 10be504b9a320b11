import type { Customer } from './Customer.ts';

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
};
