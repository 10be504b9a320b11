/*
 * Checks the password and PIN rules against the patterns in the Vietnam configuration, so changing
 * those patterns can break these rows.
 */
import { vietnam } from 'tiro_config';
import { describe, expect, test } from 'vitest';
import { checkPin, isHintMet, isPasswordAccepted, passwordHints } from './passwordRules.ts';

const { tiroIdentity: rules } = vietnam.environmentConfigSeed;

describe('a new password', () => {
  // `Xuan~2026` is accepted with one hint unmet, while `Xuan/2026` is refused with all three met:
  // the hints don't add up to the verdict.
  test.each([
    ['Xuan@2026', true, 'length digitsAndLetterCases specialCharacter'],
    ['Xuan2026', false, 'length digitsAndLetterCases'],
    ['Xu@n26', false, 'digitsAndLetterCases specialCharacter'],
    ['xuan@2026', false, 'length specialCharacter'],
    ['Xuan/2026', false, 'length digitsAndLetterCases specialCharacter'],
    ['Xuan~2026', true, 'length digitsAndLetterCases'],
    ['Xuan@202 6', false, 'length'],
    ['Xuân@2026', true, 'length digitsAndLetterCases specialCharacter'],
    ['', false, ''],
  ])('%j: accepted %s, hints met: %s', (password, isAccepted, hints) => {
    expect(isPasswordAccepted(password, rules)).toBe(isAccepted);
    // The filter keeps the order of `passwordHints`, so each row must name its hints in that
    // order.
    expect(passwordHints.filter((hint) => isHintMet(hint, password, rules)).join(' ')).toBe(hints);
  });
});

// `11` is under three digits, so both flags are true.
test.each([
  ['11', true, true],
  ['1114', true, false],
  ['1235', false, true],
  ['9870', false, true],
  ['1357', false, false],
])('the PIN %s repeats digits: %s, counts up or down: %s', (pin, hasRepeatingDigits, hasSucceedingDigits) => {
  expect(checkPin(pin, rules)).toEqual({ hasRepeatingDigits, hasSucceedingDigits });
});
