/*
 * Turns a field's hints into the `autoComplete` value of the platform, and tells password fields
 * from the rest.
 */
import type { TextInputProps } from 'react-native';

const names = {
  email: 'email',
  givenName: 'given-name',
  middleName: 'additional-name',
  familyName: 'family-name',
  telephoneNumber: 'tel',
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
} satisfies Record<string, TextInputProps['autoComplete']>;

/** What a field holds, for the platform to fill it in. */
export type AutofillHint = keyof typeof names;

export function autoComplete(hints: readonly AutofillHint[] | undefined): TextInputProps['autoComplete'] {
  // The first hint decides: `['username', 'email']` gives 'username'. A missing or empty list
  // gives 'off'.
  const hint = hints?.[0];
  return hint === undefined ? 'off' : names[hint];
}

export const isPassword = (hints: readonly AutofillHint[] = []): boolean =>
  hints.includes('password') || hints.includes('newPassword');
