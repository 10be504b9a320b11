import type { UserSecondIdType } from 'identityapi/common';

/** The kinds that there is a field for, beside the statement that there is none. */
const typedSecondIds = ['dateOfBirth', 'email', 'pan', 'loanAccount', 'idCard', 'ktp'] as const;
export type TypedSecondId = (typeof typedSecondIds)[number];

export const isTyped = (kind: UserSecondIdType): kind is TypedSecondId =>
  (typedSecondIds as readonly UserSecondIdType[]).includes(kind);

const patterns: { readonly [K in UserSecondIdType]?: RegExp } = {
  pan: /^[a-z]{3}[PFRCAHBJL][a-z]\d{4}[a-z]/i,
  idCard: /^\d{9}(?:\d{3})?$/,
  ktp: /^\d{16}$/,
};

/** Whether the back-end could know the value. The rule for e-mail addresses is one of its settings. */
export function isSecondIdValid(
  kind: UserSecondIdType | undefined,
  value: string,
  emailRegex: RegExp,
): boolean {
  if (kind === undefined || value === '') return false;
  const pattern = kind === 'email' ? emailRegex : patterns[kind];
  return pattern?.test(value) ?? true;
}
