import { globSync } from 'node:fs';
import { normalize } from 'node:path';

const tests = globSync('{packages,sandbox,scripts,e2e,phone}/**/*.test.{ts,tsx}', {
  exclude: ['**/node_modules'],
});

/**
 * The test files of a package, a folder, a file or a journey: `sarvo_lock`, `packages/sarvo_lock/application`,
 * `packages/sarvo_bloc/Loader`, `lock`. `vastro` is a product's folder and a journey: both run.
 */
export function findTests(place: string): readonly string[] {
  const path = normalize(place).replace(/\/$/, '');
  const found = tests
    .map((test) => `/${test}`)
    .filter(
      (test) => test.includes(`/${path}/`) || test.includes(`/${path}.test.`) || test.endsWith(`/${path}`),
    )
    .map((test) => test.slice(1));
  if (found.length > 0) return found;
  console.error(`There is no step "${place}", and there are no tests in a place of that name.`);
  process.exit(1);
}
