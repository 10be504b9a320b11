/*
 * Guards the values that must tell customers apart.
 */
import { expect, test } from 'vitest';
import { customers } from './customers.ts';

test.each(['id', 'phoneNumber', 'username', 'cuid'] as const)('no two customers share their %s', (key) => {
  // Customers without a `cuid` add nothing here, so two of them are no duplicate.
  const values = customers.flatMap((it) => it[key] ?? []);
  expect(values.filter((it, index) => values.indexOf(it) !== index)).toEqual([]);
});
