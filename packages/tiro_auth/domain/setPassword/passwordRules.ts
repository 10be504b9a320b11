import type { TiroIdentityConfiguration } from 'tiro_config';

/** What the screen marks while a new password is typed. */
export const passwordHints = ['length', 'digitsAndLetterCases', 'specialCharacter'] as const;
type PasswordHint = (typeof passwordHints)[number];

const patterns = {
  length: 'passwordRegexLength',
  digitsAndLetterCases: 'passwordRegexDigitsLowerCaseUperCaseLetters',
  specialCharacter: 'passwordRegexSpecialCharacters',
} as const satisfies Record<PasswordHint, keyof TiroIdentityConfiguration>;

/** The rule that decides. Its special characters are not quite those of the hint. */
export const isPasswordAccepted = (password: string, rules: TiroIdentityConfiguration): boolean =>
  rules.passwordRegex.test(password);

export const isHintMet = (hint: PasswordHint, password: string, rules: TiroIdentityConfiguration): boolean =>
  rules[patterns[hint]].test(password);

/** Whether a PIN is too easy to guess. One that has hardly begun counts as such. */
export function checkPin(pin: string, rules: TiroIdentityConfiguration) {
  const isFound = (pattern: RegExp) => pin.length < 3 || pattern.test(pin);
  return {
    hasRepeatingDigits: isFound(rules.threeRepeatingConsecutiveDigits),
    hasSucceedingDigits: isFound(rules.threeSucceedingConsecutiveDigits),
  };
}
