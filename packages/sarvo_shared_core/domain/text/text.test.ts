/*
 * Pins down what is left of Markdown in a preview, above all where the cut falls inside a mark,
 * and which e-mail addresses pass.
 */
import { expect, test } from 'vitest';
import { removeMarkdown } from './text.ts';
import { validateEmailAddress } from './validateEmailAddress.ts';

test('a preview is the plain beginning of a Markdown text', () => {
  expect(removeMarkdown('# Hello **you**\n- see [the offer](https://example.com) ![](a.png)\n---')).toBe(
    'Hello you\nsee the offer',
  );
  expect(removeMarkdown('Ưu đãi [Hot]')).toBe('Ưu đãi [Hot]');
  const long = 'a'.repeat(100);
  expect(removeMarkdown(`${long} [the offer](https://example.com/offers/spring)`)).toBe(`${long} the offer…`);
  expect(removeMarkdown(`${long} ![a picture](https://example.com/a.png)`)).toBe(`${long}…`);
  // The emoji takes two UTF-16 units, 128 and 129; the half that stays is removed.
  expect(removeMarkdown(`${'a'.repeat(127)}🎁 for you`)).toBe(`${'a'.repeat(127)}…`);
});

const address = (length: number) => `${'a'.repeat(length - '@example.com'.length)}@example.com`;

test.each([
  ['lan.nguyen+loan@mail.example.vn', true],
  ['lan@[192.168.0.255]', true],
  [address(50), true],
  [address(51), false],
  ['.lan@example.com', false],
  ['lan.@example.com', false],
  ['la..n@example.com', false],
  ['lan@-example.com', false],
  ['lan@exa--mple.com', false],
  ['lan@[192.168.0.256]', false],
  ['lan@example', false],
  [' lan@example.com', false],
])('"%s" as an e-mail address: %s', (input, isValid) => {
  expect(validateEmailAddress(input).isOk()).toBe(isValid);
});
