import { globSync } from 'node:fs';
import { normalize } from 'node:path';

const tests = globSync('{packages,sandbox,scripts,e2e,phone}/**/*.test.{ts,tsx}', {
  exclude: ['**/node_modules'],
});

/**
 * The test files of a package, a folder, a file or a journey: `sarvo_lock`, `packages/sarvo_lock/application`,
 * `packages/sarvo_bloc/Loader`, `lock`.
 */
export function findTests(place: string): readonly string[] {
  const path = normalize(place).replace(/\/$/, '');
  const places = [path, `packages/${path}`, `e2e/${path}`];
  const found = tests.filter((test) =>
    places.some((it) => test === it || test.startsWith(`${it}/`) || test.startsWith(`${it}.test.`)),
  );
  if (found.length > 0) return found;
  console.error(`There is no step "${place}", and there are no tests in a place of that name.`);
  process.exit(1);
}
