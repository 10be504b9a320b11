import type { Customer } from './Customer.ts';
import { emiInUse } from './emiAccounts.ts';
import { lumarInUse } from './lumarAccounts.ts';

/** The app has the screens of these products, though its market sells none of them. */
export const indian: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0060',
  situation: 'the products of India, in rupees',
  firstName: 'Asha',
  middleName: 'Devi',
  lastName: 'Rao',
  phoneNumber: '0900000060',
  username: 'asha.rao60',
  password: 'Tiro@2026',
  email: 'asha.rao60@example.com',
  cuid: '90000060',
  accessLevel: 'public',
  secondIds: { idCard: '079190000060', dateOfBirth: '1990-05-14' },
  flags: ['tiro.user.home.financial.emi', 'us_55176_pellor_redesign', 'us_24967_monthly_statements'],
  lumars: [lumarInUse],
  emis: [emiInUse],
};
