/*
 * Checks the rules by which environment variables become addresses: a "/" at the end makes no
 * difference, and blank counts as unset except where it switches a service off. Each reading
 * imports the modules anew, since they look at the environment only while they load.
 */
import { readFileSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.unstubAllEnvs());

const variables = ['API', 'IDENTITY', 'FLAG', 'IMAGE', 'BANKING_APPS', 'PROVIDER_PAGES', 'SITE', 'VIDEO'];

async function readAddresses(set: Readonly<Record<string, string | undefined>>) {
  // Without the reset, a second reading would get the modules of the first, and comparisons would
  // prove nothing.
  vi.resetModules();
  for (const [name, value] of Object.entries(set)) vi.stubEnv(`EXPO_PUBLIC_${name}`, value);
  const [{ hosts }, { webPages }] = await Promise.all([import('./hosts.ts'), import('./webPages.ts')]);
  return { hosts, webPages };
}

test('a lender may write each address with "/" at its end, or without', async () => {
  const endingIn = (end: string) =>
    Object.fromEntries(variables.map((name) => [`${name}_URL`, `https://${name}.test/v1${end}`]));
  expect(await readAddresses(endingIn(''))).toEqual(await readAddresses(endingIn('/')));
});

test('a variable with a default has it where it is left blank, and events and messages are off', async () => {
  // The names come from the example file, so a variable added below that heading is tested without
  // a change here. The heading's wording must stay as it is.
  const list = readFileSync(`${import.meta.dirname}/../../../.env.example`, 'utf8').split(
    '# With a default',
  )[1];
  const names = [...(list ?? '').matchAll(/EXPO_PUBLIC_(\w+)=/g)].map(([, name = '']) => name);
  const all = (value: string | undefined) => Object.fromEntries(names.map((name) => [name, value]));
  const api = { API_URL: 'https://api.test' };
  const { hosts, webPages } = await readAddresses({ ...api, ...all(undefined) });
  expect(hosts.identityBaseUrl).toBe('https://api.test/');
  // These two keep a blank value, where the others fall back as if unset.
  expect(await readAddresses({ ...api, ...all('') })).toEqual({
    hosts: { ...hosts, analyticsUrl: '', messagesUrl: '' },
    webPages,
  });
});
