/*
 * Pins down how account numbers, enumeration names and chosen places are compared or converted.
 */
import { isEqual } from 'sarvo_bloc';
import { enumValueFromString } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { accountNumberOf, contractTypes, unknownContract } from './contracts/Contract.ts';
import { CodeValueModel } from './identity/CodeValueModel.ts';

test('an account number keeps its digits', () => {
  const contract = (contractNumber: string) => ({ ...unknownContract, contractNumber });
  // These 19 digits lie beyond 2^53, so a detour through a JavaScript number would round them.
  expect(accountNumberOf(contract('9007199254740993123'))).toBe('9007199254740993123');
  expect(accountNumberOf(contract('null'))).toBe('-1');
});

test('enumeration values are found in any letter case', () => {
  expect(enumValueFromString(contractTypes, 'CREDITCARD')).toBe('creditCard');
  // Only the letter case is forgiven: the underscore makes it another name.
  expect(enumValueFromString(contractTypes, 'credit_card')).toBeUndefined();
  expect(enumValueFromString(contractTypes, undefined)).toBeUndefined();
});

test('the same place chosen in two form elements is one place', () => {
  // Only the third value differs, and equality has to leave it out.
  expect(isEqual(new CodeValueModel('1', 'Hà Nội', 'a'), new CodeValueModel('1', 'Hà Nội', 'b'))).toBe(true);
});
