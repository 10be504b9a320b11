import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const packages = join(import.meta.dirname, '../..');

/** Package objects evaluate what they import when they first use it (`metro.config.cjs`): too late to fetch texts. */
test('no package object shows texts that are not there yet', () => {
  const objects = globSync('*/[A-Z]*.ts', { cwd: packages });
  const withTexts = objects.filter((file) =>
    /^(import|\}) .*from '.*(\/l10n\/L10n\w+\.ts|\/texts)'/m.test(readFileSync(join(packages, file), 'utf8')),
  );
  expect(objects).toContain('tiro_cards/TiroCards.ts');
  expect(withTexts).toEqual([]);
});
