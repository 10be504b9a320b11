/*
 * Checks that filters compare by their content, down to the items, and print only the fields they
 * were given, with the id in lower case.
 */
import { isEqual } from 'sarvo_bloc';
import { expect, test } from 'vitest';
import { Filter, FilterId, FilterItem } from './Filter.ts';

test('filters equal by value, their ids in any letter case', () => {
  const prices = (id: string, selected: boolean) =>
    Filter({ id: new FilterId(id), items: [FilterItem({ id: 'a', selected })] });
  expect(isEqual(prices('PRICES', true), prices('prices', true))).toBe(true);
  expect(isEqual(prices('prices', true), prices('prices', false))).toBe(false);
  expect(String(prices('PRICES', true))).toBe(
    'Filter(id: prices, items: [FilterItem(id: a, selected: true)])',
  );
});
