/*
 * Runs `isSecondIdValid` over a table of kinds and values, with the e-mail pattern taken from the
 * Vietnam configuration.
 */
import { vietnam } from 'tiro_config';
import { expect, test } from 'vitest';
import { isSecondIdValid } from './secondIdRules.ts';

const { emailRegex } = vietnam.environmentConfigSeed.tiroIdentity;

// `ABCXE1234X` fails on its fourth letter alone; an `idCard` of ten digits falls between the two
// allowed lengths.
test.each([
  ['email', 'mai.do01@example.com', true],
  ['email', 'mai.do01', false],
  ['pan', 'ABCPE1234X', true],
  ['pan', 'ABCXE1234X', false],
  ['idCard', '079300000', true],
  ['idCard', '0793000000', false],
  ['idCard', '079300000001', true],
  ['ktp', '317301010199000', false],
  ['loanAccount', '1', true],
  ['loanAccount', '', false],
  ['dateOfBirth', '', false],
] as const)('%s %j: %s', (kind, value, isValid) => {
  expect(isSecondIdValid(kind, value, emailRegex)).toBe(isValid);
});
