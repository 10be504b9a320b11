/*
 * Defines a customer by identity and sign-in data alone, with no product fields set.
 */
import type { Customer } from './Customer.ts';

/**
 * The fourth digit of the identity card is 0, so `genderOf` gives male.
 */
export const finished: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0006',
  situation: 'finished loans only',
  firstName: 'Tuấn',
  middleName: 'Minh',
  lastName: 'Đinh',
  phoneNumber: '0900000006',
  username: 'tuan.dinh06',
  password: 'Tiro@2026',
  email: 'tuan.dinh06@example.com',
  cuid: '90000006',
  accessLevel: 'public',
  secondIds: { idCard: '079079000006', dateOfBirth: '1979-12-05' },
};
