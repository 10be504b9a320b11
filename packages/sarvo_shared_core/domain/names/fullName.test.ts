/*
 * Runs both name orders through one setting kept by the module, so the throwing call has to come
 * before the first `initFullNameFormat`.
 */
import { expect, test } from 'vitest';
import { initFullNameFormat, toFullName } from './fullName.ts';

test('a name follows the order of the market and leaves out what is missing', () => {
  expect(() => toFullName({ firstName: 'Lan' })).toThrow();
  initFullNameFormat('lastMidleFirst');
  expect(toFullName({ firstName: 'Lan', middleName: 'Thị', lastName: 'Nguyễn' })).toBe('Nguyễn Thị Lan');
  initFullNameFormat('firstMiddleLast');
  expect(toFullName({ firstName: 'Lan', middleName: '', lastName: 'Nguyễn' })).toBe('Lan Nguyễn');
});
