/** People whom the contract system knows and who have no account yet: they may pair their contracts. */
export const prospects = [
  { phoneNumber: '0900000101', cuid: '90000101', idNumber: '079091000101', dateOfBirth: '1991-08-14' },
  { phoneNumber: '0900000102', cuid: '90000102', idNumber: '079183000102', dateOfBirth: '1983-01-25' },
] as const;
