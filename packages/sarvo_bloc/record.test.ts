import { expect, test } from 'vitest';
import { isEqual } from './isEqual.ts';
import { copyWith, record } from './record.ts';

const credentials = (userName: string | undefined, password: string) =>
  record('Credentials', { userName, password });

test('records equal by value and hide their secrets, copies too', () => {
  const mine = credentials('lan', 'secret');
  expect(isEqual(mine, credentials('lan', 'secret'))).toBe(true);
  expect(isEqual(mine, credentials('lan', 'other'))).toBe(false);
  expect(String(copyWith(mine, { userName: 'minh' }))).toBe('Credentials(userName: minh, password: ***)');
});

test('a copy tells "unchanged" from "none"', () => {
  const mine = credentials('lan', 'secret');
  expect(copyWith(mine, {}).userName).toBe('lan');
  expect(copyWith(mine, { userName: undefined }).userName).toBeUndefined();
});
