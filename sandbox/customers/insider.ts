/*
 * Describes a customer with the `insider` access level, some feature flags of their own and one
 * running cash loan.
 */
import type { Customer } from './Customer.ts';

/**
 * Access level and flags are separate fields, and neither sets the other. Of the loan's 24
 * instalments 2 are paid, and the next is due in 25 days.
 */
export const insider: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0007',
  situation: 'an insider (staff)',
  firstName: 'Quỳnh',
  middleName: 'Như',
  lastName: 'Tạ',
  phoneNumber: '0900000007',
  username: 'quynh.ta07',
  password: 'Tiro@2026',
  email: 'quynh.ta07@example.com',
  cuid: '90000007',
  accessLevel: 'insider',
  flags: [
    'f_811_profile_development_menu_demo',
    'us_30630_golden_foo_view',
    'us_30631_golden_foo_edit',
    'golden_foo_list',
  ],
  secondIds: { idCard: '079192000007', dateOfBirth: '1992-05-21' },
  loans: [
    {
      contractNumber: '3402210707',
      type: 'cash',
      product: 'Vay tiền mặt cho nhân viên',
      amount: 50_000_000,
      instalment: 2_480_000,
      interest: 1.4,
      term: 24,
      paid: 2,
      dueIn: 25,
    },
  ],
};
