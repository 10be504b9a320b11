import type { Customer } from './Customer.ts';

/** The loan comes only to an account that another firm has looked at. */
export const statementReader: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0062',
  situation: 'loan to be paid out to a checked account',
  firstName: 'Meera',
  middleName: 'Anand',
  lastName: 'Joshi',
  phoneNumber: '0900000062',
  username: 'meera.joshi62',
  password: 'Tiro@2026',
  email: 'meera.joshi62@example.com',
  accessLevel: 'public',
  secondIds: { idCard: '079192000062', dateOfBirth: '1992-02-17' },
  application: { step: 'disbursement', accountCheck: 'perfios' },
};

/** The same, but the customer says which account it is. The lender knows three. */
export const accountOwner: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0063',
  situation: 'loan to be paid out to one of three known accounts',
  firstName: 'Rohan',
  middleName: 'Vijay',
  lastName: 'Menon',
  phoneNumber: '0900000063',
  username: 'rohan.menon63',
  password: 'Tiro@2026',
  email: 'rohan.menon63@example.com',
  accessLevel: 'public',
  secondIds: { idCard: '079089000063', dateOfBirth: '1989-09-30' },
  application: { step: 'disbursement', accountCheck: 'manuall' },
  bankAccounts: [
    { ifsc: 'TARB0000001', number: '50100220063' },
    { ifsc: 'MALB0000007', number: '72004410063' },
    // Its bank does not answer.
    { ifsc: 'GODB0000012', number: '90310070063' },
  ],
};
