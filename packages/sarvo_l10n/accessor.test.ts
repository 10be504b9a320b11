/*
 * Runs accessors against the one shared `Messages`, whose locale, delivered texts and key switch
 * outlast a test. The locale is set back before each test, and tests that change the rest undo it
 * themselves. Packages stay registered, so later locale changes load their catalogues too.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { accessor, type Text } from './accessor.ts';
import { findLocale, type LocaleName, locales } from './locales.ts';
import { Messages } from './Messages.ts';

interface TestMessages {
  readonly okGotIt: string;
  readonly empty: string;
  resendIn(time: Text): string;
}

const loadVietnamese = async () => ({
  default: { ok_got_it: 'Đã hiểu', empty: '', resend__in: 'Gửi lại sau {1}' },
});
const loadEnglish = vi.fn(async () => ({
  default: { ok_got_it: 'OK', empty: '', resend__in: 'Resend in {1}' },
}));

const everywhere = <T>(load: T) =>
  Object.fromEntries(locales.map((locale) => [locale, load])) as Record<LocaleName, T>;

const texts = accessor<TestMessages>({
  package: 'sarvo_test',
  operations: ['resendIn'],
  catalogues: { ...everywhere(loadEnglish), vi_VN: loadVietnamese },
});

// Needed even for the locale already in use: `setLocale` first loads the catalogues that are still
// missing, and the returned promise makes the tests wait.
beforeEach(() => Messages.setLocale('vi_VN'));

test('texts follow the locale, and each catalogue loads once', async () => {
  expect([texts.okGotIt, texts.resendIn('0:30')]).toEqual(['Đã hiểu', 'Gửi lại sau 0:30']);
  await Messages.setLocale('en-VN');
  expect([texts.okGotIt, texts.resendIn('0:30')]).toEqual(['OK', 'Resend in 0:30']);
  await Messages.setLocale('vi_VN');
  await Messages.setLocale('en_VN');
  expect(loadEnglish).toHaveBeenCalledOnce();
});

test('one of a thing is no plural', async () => {
  const load = async () => ({ default: { valid: 'Valid for {1} days' } });
  const vouchers = accessor<{ valid(days: Text): string }>({
    package: 'sarvo_vouchers',
    operations: ['valid'],
    catalogues: everywhere(load),
  });
  await Messages.ready();
  // `map` also passes the index and the array, but the text has only the gap `{1}`. The string
  // `'1'` counts as one, while 21 keeps the plural.
  expect(['1', 21].map(vouchers.valid)).toEqual(['Valid for 1 day', 'Valid for 21 days']);
});

test('an empty text shows nothing', () => expect(texts.empty).toBe(''));

test('delivered texts go first, in their language and unless empty', async () => {
  // The empty delivered text counts as none, so the catalogue's text shows.
  Messages.deliver('vi-VN', { 'sarvo_test.ok_got_it': 'Rồi', 'sarvo_test.resend__in': '' });
  expect([texts.okGotIt, texts.resendIn('0:30')]).toEqual(['Rồi', 'Gửi lại sau 0:30']);
  await Messages.setLocale('en_VN');
  expect(texts.okGotIt).toBe('OK');
  // Replaces all delivered Vietnamese texts, which would otherwise reach the tests below.
  Messages.deliver('vi-VN', {});
});

test('a package without its texts fails alone, until they can be had', async () => {
  const load = vi.fn(async () => ({ default: { title: 'Thẻ' } }));
  const offline = new Error('offline');
  // Two refusals, because one `load` calls the loader a second time before it gives up. The first
  // `ready` uses up both, and the second gets the title.
  load.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  const cards = accessor<{ readonly title: string }>({
    package: 'sarvo_cards',
    operations: [],
    catalogues: everywhere(load),
  });
  expect(() => cards.title).toThrow('The texts of sarvo_cards in vi_VN are not loaded yet');
  await Messages.ready();
  expect(texts.okGotIt).toBe('Đã hiểu');
  expect(() => cards.title).toThrow('offline');
  await Messages.ready();
  expect(cards.title).toBe('Thẻ');
});

test('a package imported while the language changes speaks the new one too', async () => {
  const change = Messages.setLocale('en_IN');
  // Registered after `setLocale` has begun to wait for the others; its loop looks at the packages
  // again before it changes the locale.
  const cards = accessor<{ readonly title: string }>({
    package: 'sarvo_cards',
    operations: [],
    catalogues: everywhere(async () => ({ default: { title: 'Cards' } })),
  });
  await change;
  expect([Messages.locale, cards.title]).toEqual(['en_IN', 'Cards']);
});

test('the key switch shows the keys of properties only', () => {
  Messages.toggleShowKeys();
  expect([texts.okGotIt, texts.resendIn(5)]).toEqual(['sarvo_test.ok_got_it', 'Gửi lại sau 5']);
  Messages.toggleShowKeys();
});

// `in` is an old code for Indonesian and becomes `id`; a language without its country matches
// nothing.
test.each([
  ['vi-vn', 'vi_VN'],
  ['in_ID', 'id_ID'],
  ['vi', undefined],
  ['en_US', undefined],
])('%s is %s', (name, locale) => expect(findLocale(name)).toBe(locale));
