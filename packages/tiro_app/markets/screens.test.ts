/*
 * Checks the screens named across all packages against the app for Vietnam. Names are gathered in
 * two ways, by searching source texts and by importing the tables of screen types, and both give
 * the form 'TiroAuth LoginPinScreen', which a navigator built from the app's packages is then
 * asked about.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PackageRoutes, SarvoNavigator } from 'sarvo_core';
import { expect, test } from 'vitest';
import { tiroProdModule } from './vn.ts';

const packages = join(import.meta.dirname, '../..');
const sources = globSync('*/**/*.{ts,tsx}', { cwd: packages }).filter(
  (file) => !/node_modules|\/testing\/|\.(test|stories)\./.test(file),
);

/** Pairs like `package: 'TiroAuth', screen: 'LoginPinScreen'` or `screenType('TiroAuth', 'LoginPinScreen')`. */
function namedInPlace(): string[] {
  // Sees only single-quoted pairs whose package starts with Tiro or Sarvo and a capital. `\s*`
  // lets a pair run over two lines.
  const pair = /'((?:Tiro|Sarvo)[A-Z]\w+)',\s*(?:screen: )?'([A-Za-z0-9]+)'/g;
  const texts = sources.map((file) => readFileSync(join(packages, file), 'utf8'));
  return texts.flatMap((text) => [...text.matchAll(pair)].map(([, name, screen]) => `${name} ${screen}`));
}

/** The values of tables like `AuthScreens`. */
async function namedInTables(): Promise<string[]> {
  const files = sources.filter((file) => /domain\/.*[sS]creen(s|Types)\.ts$/.test(file));
  const modules: object[] = await Promise.all(files.map((file) => import(join(packages, file))));
  const types = modules
    .flatMap((exports): object[] => Object.values(exports))
    .flatMap((table): { package?: string; screen?: string }[] => Object.values(table))
    .filter((it) => it?.package && it.screen);
  // A table may take over another's.
  return [...new Set(types)].map((it) => `${it.package} ${it.screen}`);
}

test('whatever screen is opened is there', async () => {
  const navigator = new SarvoNavigator(new PackageRoutes(tiroProdModule.childPackages));
  const isThere = (name: string) => {
    const [packageName = '', screen = ''] = name.split(' ');
    return navigator.hasScreen({ package: packageName, screen });
  };
  const opened = new Set([...namedInPlace(), ...(await namedInTables())]);
  expect([...opened].filter((name) => !isThere(name))).toEqual([]);
});

// A type taken over from another table is the same object and was counted once by the `Set`. Two
// objects written separately for one screen both remain, and their name turns up here.
test('each screen has one type, so that all who open it give what it takes', async () => {
  const names = await namedInTables();
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
