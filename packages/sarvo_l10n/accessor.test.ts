import { beforeEach, expect, test, vi } from 'vitest';
import { accessor, type Text } from './accessor.ts';
import { findLocale, locales } from './locales.ts';
import { Messages } from './Messages.ts';

interface TestMessages {
  readonly okGotIt: string;
  readonly empty: string;
  resendIn(time: Text): string;
}

const loadVietnamese = vi.fn(async () => ({
  default: { ok_got_it: 'Đã hiểu', empty: '', resend__in: 'Gửi lại sau {1}' },
}));
const loadEnglish = async () => ({ default: { ok_got_it: 'OK', empty: '', resend__in: 'Resend in {1}' } });

const texts = accessor<TestMessages>({
  package: 'sarvo_test',
  operations: ['resendIn'],
  catalogues: {
    ...(Object.fromEntries(locales.map((locale) => [locale, loadEnglish])) as Record<
      (typeof locales)[number],
      typeof loadEnglish
    >),
    vi_VN: loadVietnamese,
  },
});

beforeEach(() => Messages.setLocale('vi_VN'));

test('texts follow the locale, and each catalogue loads once', async () => {
  expect([texts.okGotIt, texts.resendIn('0:30')]).toEqual(['Đã hiểu', 'Gửi lại sau 0:30']);
  await Messages.setLocale('en-VN');
  expect([texts.okGotIt, texts.resendIn('0:30')]).toEqual(['OK', 'Resend in 0:30']);
  await Messages.setLocale('vi_VN');
  expect(loadVietnamese).toHaveBeenCalledOnce();
});

test('an empty text shows its key', () => expect(texts.empty).toBe('empty'));

test('delivered texts go first, in their language and unless empty', async () => {
  Messages.deliver('sarvo_test', 'vi-VN', { 'sarvo_test.ok_got_it': 'Rồi', 'sarvo_test.empty': '' });
  expect([texts.okGotIt, texts.empty]).toEqual(['Rồi', 'empty']);
  await Messages.setLocale('en_VN');
  expect(texts.okGotIt).toBe('OK');
  Messages.deliver('sarvo_test', 'vi-VN', {});
});

test('the key switch shows the keys of properties only', () => {
  Messages.toggleShowKeys();
  expect([texts.okGotIt, texts.resendIn(5)]).toEqual(['sarvo_test.ok_got_it', 'Gửi lại sau 5']);
  Messages.toggleShowKeys();
});

test.each([
  ['vi-vn', 'vi_VN'],
  ['in_ID', 'id_ID'],
  ['vi', undefined],
  ['en_US', undefined],
])('%s is %s', (name, locale) => expect(findLocale(name)).toBe(locale));
