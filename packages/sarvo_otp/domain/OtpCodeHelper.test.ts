/*
 * Pins down how a code is found in a message or in pasted text, and how its lengths are bounded.
 */
import { expect, test } from 'vitest';
import { OtpCodeHelper } from './OtpCodeHelper.ts';

// Only the first line counts, and only with "OTP" in the message. Seven digits yield their first
// six.
test.each([
  ['Ma OTP cua ban la 123456', 'phoneNumber', '123456'],
  ['Ma cua ban la 123456', 'phoneNumber', ''],
  ['OTP 1234567', 'phoneNumber', '123456'],
  ['Ma OTP cua ban:\n123456', 'phoneNumber', ''],
  ['OTP 123456', 'email', '1234'],
  [undefined, 'phoneNumber', ''],
] as const)('the code in %j for %s is %j', (message, recipientType, code) => {
  expect(OtpCodeHelper.getCodeFromMessage(message, recipientType)).toBe(code);
});

// Digits parted by spaces are joined: "123 456" fits, while ten digits are too long. In the first
// sentence 5, 01 and 2027 are too short, leaving one candidate.
test.each([
  ['Ma OTP cua ban la 123456. Het han sau 5 phut, 01/01/2027', 6, '123456'],
  ['123 456', 6, '123456'],
  ['0912345678', 6, ''],
  ['123456 hay 654321', 6, ''],
  ['Your code is 12345678, valid for 15 minutes', 4, '12345678'],
])('of what is pasted, "%s", the code is "%s"', (text, shortest, code) => {
  // The longest length follows from the shortest: 4 goes with 8, otherwise it is 6.
  expect(OtpCodeHelper.getPastedCode(text, shortest, shortest === 4 ? 8 : 6)).toBe(code);
});

test('the shortest code is never longer than the longest', () => {
  expect(OtpCodeHelper.getCodeMinLength('phoneNumber', 8, 6)).toBe(6);
  expect(OtpCodeHelper.getCodeMinLength('email')).toBe(4);
});
