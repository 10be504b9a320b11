/*
 * Describes a customer for the consent question: asksForConsent makes the flag service add the
 * legal-check flag when it is asked with this customer's id.
 */
import type { Customer } from './Customer.ts';

export const unasked: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0021',
  situation: 'is asked to allow that device data is used',
  firstName: 'Trang',
  middleName: 'Hà',
  lastName: 'Lê',
  phoneNumber: '0900000021',
  username: 'trang.le21',
  password: 'Tiro@2026',
  email: 'trang.le21@example.com',
  accessLevel: 'public',
  secondIds: { idCard: '079196000021', dateOfBirth: '1996-07-21' },
  application: { step: 'legalConsent' },
  asksForConsent: true,
};
