/*
 * Defines a customer by identity and sign-in data alone, with no product fields set.
 */
import type { Customer } from './Customer.ts';

/**
 * The fourth digit of the identity card is 1, so `genderOf` gives female.
 */
export const everything: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0003',
  situation: 'every product at once',
  firstName: 'Lan',
  middleName: 'Ngọc',
  lastName: 'Trịnh',
  phoneNumber: '0900000003',
  username: 'lan.trinh03',
  password: 'Tiro@2026',
  email: 'lan.trinh03@example.com',
  cuid: '90000003',
  accessLevel: 'public',
  secondIds: { idCard: '079188000003', dateOfBirth: '1988-02-27' },
};
