/*
 * Checks named, numeric and quoted escapes, and that a lone final backslash disappears.
 */
import { expect, test } from 'vitest';
import { unescapeText } from './unescapeText.ts';

test.each([
  ['a\\nb', 'a\nb'],
  ['\\u0041\\x42\\u{1F381}', 'AB🎁'],
  ['\\"C:\\\\temp\\"', '"C:\\temp"'],
  ['50\\', '50'],
])('%s is read as %j', (sent, text) => {
  expect(unescapeText(sent)).toBe(text);
});
