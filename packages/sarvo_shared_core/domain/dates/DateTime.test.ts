/*
 * Checks reading, writing and comparing date-times with the device's zone pinned to one seven
 * hours ahead of UTC. Texts with a zone must keep their instant, and texts without one must stay
 * as they are.
 */
import { isEqual } from 'sarvo_bloc';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { epochMilliseconds, parseDateTime, toIsoText, toLocal } from './DateTime.ts';
import { formatDate } from './formatDate.ts';

beforeEach(() => vi.stubEnv('TZ', 'Asia/Ho_Chi_Minh'));
afterEach(() => vi.unstubAllEnvs());

test.each([
  ['2024-01-31T08:05:00Z', '2024-01-31T08:05:00.000Z', '2024-01-31T15:05:00.000'],
  ['2024-01-31T08:05:00.123456+07:00', '2024-01-31T01:05:00.123456Z', '2024-01-31T08:05:00.123456'],
  ['2024-01-31 20:05:00', '2024-01-31T20:05:00.000', '2024-01-31T20:05:00.000'],
  ['2024-01-31', '2024-01-31T00:00:00.000', '2024-01-31T00:00:00.000'],
])('%s keeps whether it had a zone', (text, written, local) => {
  const value = parseDateTime(text);
  expect(toIsoText(value)).toBe(written);
  expect(toIsoText(toLocal(value))).toBe(local);
  expect(epochMilliseconds(toLocal(value))).toBe(epochMilliseconds(value));
});

test('a day that begins while it is still the day before in UTC is written as the customer knows it', () => {
  expect(formatDate(parseDateTime('2024-01-31T17:00:00Z'), 'dd/MM/yyyy HH:mm')).toBe('01/02/2024 00:00');
});

// A value is normally parsed late, but the constructor must refuse these at once. 29 February
// fails the quick pattern and is therefore parsed right there.
test.each(['', 'tomorrow', '2024-13-01', '31/01/2024', '2023-02-29T08:05:00', '2024-04-31T08:05:00Z'])(
  '"%s" is no date-time',
  (text) => {
    expect(() => parseDateTime(text)).toThrow(RangeError);
  },
);

test('two texts of one moment are equal, a local time and one in UTC are not', () => {
  const value = parseDateTime('2024-01-31T08:05:00Z');
  expect(isEqual(value, parseDateTime('2024-01-31T15:05:00.000+07:00'))).toBe(true);
  expect(isEqual(value, parseDateTime('2024-01-31T08:05:00'))).toBe(false);
});
