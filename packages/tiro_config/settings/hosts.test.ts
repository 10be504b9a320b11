import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.unstubAllEnvs());

const variables = ['API', 'IDENTITY', 'FLAG', 'IMAGE', 'BANKING_APPS', 'PROVIDER_PAGES', 'SITE', 'VIDEO'];

async function readAddresses(end: string) {
  vi.resetModules();
  for (const name of variables) vi.stubEnv(`EXPO_PUBLIC_${name}_URL`, `https://${name}.test/v1${end}`);
  const [{ hosts }, { webPages }] = await Promise.all([import('./hosts.ts'), import('./webPages.ts')]);
  return { hosts, webPages };
}

test('a lender may write each address with "/" at its end, or without', async () => {
  expect(await readAddresses('')).toEqual(await readAddresses('/'));
});
