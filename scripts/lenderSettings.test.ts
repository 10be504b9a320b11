/*
 * Checks how `findSettings` sorts a build's variables into problems, notes and a warning. Plain
 * objects stand in for the environment, but the names it expects still come from `.env.example` on
 * disk.
 */
import { expect, test } from 'vitest';
import { findSettings } from './lenderSettings.ts';

/**
 * Has to hold each variable that `.env.example` lists as needed, or the tests that expect no
 * problems fail.
 */
const lender = {
  EXPO_PUBLIC_API_URL: 'https://api.example.com/',
  EXPO_PUBLIC_IDENTITY_CLIENT_ID: 'app',
  EXPO_PUBLIC_IDENTITY_CLIENT_SECRET: 'word',
  EXPO_PUBLIC_WEB_URL: 'https://app.example.com',
  EXPO_PUBLIC_SITE_URL: 'https://example.com',
  EXPO_PUBLIC_PRIVACY_URL: 'https://example.com/privacy',
  EXPO_PUBLIC_HOTLINES: '1900 0000',
  EXPO_PUBLIC_EMAIL: 'care@example.com',
};

// An account needs at least three parts between commas: "Tiro, 100000" gives two, while the comma
// in "Tiro Co., Ltd" makes four, which passes. A blank address counts as unset, not as wrong.
test.each([
  ['GRABMOCA_HOST', 'https://partner.example.com', 'partner.example.com'],
  ['TRUEID_TEST_HOST', 'trueid.example.com/', 'trueid.example.com:8443'],
  ['COLLECTION_ACCOUNT', 'Tiro, 100000', 'Tiro Co., Ltd, Our Bank, 100000'],
  ['GAMES_URL', 'games.example.com', 'https://games.example.com/?a=1'],
  ['IMAGE_URL', 'http://images.example.com', ''],
])('a build ends where %s is "%s"', (name, wrong, right) => {
  const problems = (value: string) =>
    findSettings({ ...lender, [`EXPO_PUBLIC_${name}`]: value }, false).problems;
  expect(problems(wrong)).toEqual([expect.stringContaining(`EXPO_PUBLIC_${name}`)]);
  expect(problems(right)).toEqual([]);
});

test('other hosts are named with https, each with a blank between', () => {
  const problems = (OTHER_HOSTS: string) => findSettings({ ...lender, OTHER_HOSTS }, false).problems;
  expect(problems('https://a.example.com cdn.example.com')).toHaveLength(1);
  // Two blanks leave an empty part, which is dropped before the addresses are checked.
  expect(problems('https://a.example.com  https://cdn.example.com')).toEqual([]);
});

test('builds without a back-end, or with that of this machine, are for tests; one elsewhere needs https', () => {
  const build = (EXPO_PUBLIC_API_URL?: string) => findSettings({ EXPO_PUBLIC_API_URL }, false);
  for (const address of [undefined, 'http://localhost:4010/']) {
    expect(build(address)).toMatchObject({ problems: [], warning: expect.stringMatching(/^For tests only/) });
  }
  // After `localhost` only a port, a slash or the end makes it this machine, so this host counts
  // as a lender's.
  expect(build('http://localhost.example.com/').problems[0]).toContain('with https');
  // Blank differs from undefined: it makes no test build, and the needed address is then missing.
  expect(build('').problems[0]).toContain('EXPO_PUBLIC_API_URL');
});

test('only iPhones need a number in their store', () => {
  const { problems, notes } = findSettings(lender, false);
  expect([...problems, ...notes].join()).not.toContain('STORE_APP_ID');
  expect(findSettings(lender, true).problems).toEqual([expect.stringContaining('STORE_APP_ID')]);
});

test('the build tells what is off from what has its default', () => {
  const { notes } = findSettings(
    { ...lender, EXPO_PUBLIC_MESSAGES_URL: '', EXPO_PUBLIC_IDENTITY_URL: '' },
    false,
  );
  // Both are blank, but only the analytics and messages addresses are switched off by that.
  expect(notes.find((note) => note.includes('MESSAGES_URL'))).toMatch(/^Off/);
  expect(notes.find((note) => note.includes('IDENTITY_URL'))).toMatch(/^With the default/);
});
