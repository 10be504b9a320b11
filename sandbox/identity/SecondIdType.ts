/**
 * Lists the second identifiers once; the type follows from the list.
 */
export const secondIdTypes = [
  'none',
  'dateOfBirth',
  'email',
  'pan',
  'loanAccount',
  'idCard',
  'ktp',
  'selfie',
] as const;

export type SecondIdType = (typeof secondIdTypes)[number];
