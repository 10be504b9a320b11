/*
 * Describes a customer whose codeOnNewDevice makes needsCode ask for a code on every device not
 * yet in the account's set.
 */
import type { Customer } from './Customer.ts';

export const portrayed: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0020',
  situation: 'proves a new phone by a selfie',
  firstName: 'Nhi',
  middleName: 'Uyên',
  lastName: 'Cao',
  phoneNumber: '0900000020',
  username: 'nhi.cao20',
  password: 'Tiro@2026',
  email: 'nhi.cao20@example.com',
  accessLevel: 'public',
  codeOnNewDevice: true,
  secondIds: { selfie: 'The lender has a portrait', idCard: '079300000020', dateOfBirth: '2000-06-20' },
};
