// Writes each package's typed accessor from its catalogues. With --check it writes nothing, and tells which are stale.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { locales } from '../packages/sarvo_l10n/locales.ts';
import { memberName } from '../packages/sarvo_l10n/PackageTexts.ts';
import { agreementOn } from './agreedTexts.ts';

type Catalogue = Readonly<Record<string, string>>;

const packages = new URL('../packages/', import.meta.url);
const isCheck = process.argv.includes('--check');

/** Where the back-end delivers a package's texts under another name. */
const deliveredNames: Readonly<Record<string, string>> = { sarvo_chatbot: 'chatbot' };

/** Agreed texts that nothing shows, and so need no accessor. */
const unread = ['tiro_domain', 'tiro_transaction_history'];

const pascalCase = (name: string) => name.replace(/(?:^|_)(.)/g, (_, letter: string) => letter.toUpperCase());

/** The highest gap of a message in any locale. */
function countArguments(catalogues: readonly Catalogue[], key: string): number {
  const gaps = catalogues.flatMap((catalogue) => [...(catalogue[key] ?? '').matchAll(/\{(\d+)\}/g)]);
  return Math.max(0, ...gaps.map((gap) => Number(gap[1])));
}

function accessorOf(name: string, catalogues: readonly Catalogue[]): string {
  // A text that some locale lacks can't be read: no screen may show a key in its place.
  const [first = {}, ...others] = catalogues;
  const keys = Object.keys(first)
    .filter((key) => others.every((catalogue) => key in catalogue))
    .sort();
  const counts = keys.map((key) => [memberName(key), countArguments(catalogues, key)] as const);
  const twice = counts.find(([member], index) => counts.findIndex(([other]) => other === member) < index);
  if (twice) throw new Error(`${name}: two keys are read as ${twice[0]}`);
  const members = counts.map(([member, count]) => {
    const values = Array.from({ length: count }, (_, index) => `value${index + 1}: Text`);
    return count === 0 ? `  readonly ${member}: string;` : `  ${member}(${values.join(', ')}): string;`;
  });
  const operations = counts.filter(([, count]) => count > 0).map(([member]) => `    '${member}',`);
  const imports = operations.length > 0 ? 'accessor, type Text' : 'accessor';
  return [
    '// Written by `npm run l10n` from the catalogues beside it.',
    `import { ${imports} } from 'sarvo_l10n';`,
    '',
    'interface Messages {',
    ...members,
    '}',
    '',
    `export const L10n${pascalCase(name)} = accessor<Messages>({`,
    `  package: '${deliveredNames[name] ?? name}',`,
    operations.length > 0 ? `  operations: [\n${operations.join('\n')}\n  ],` : '  operations: [],',
    '  catalogues: {',
    ...locales.map((locale) => `    ${locale}: () => import('./${locale}.json'),`),
    '  },',
    '});',
    '',
  ].join('\n');
}

/** A new English text is written once, in en_VN: the other markets get it as it stands there. */
function fillEnglish(name: string, folder: URL, catalogues: Catalogue[]): void {
  const written = Object.entries(catalogues[locales.indexOf('en_VN')] ?? {});
  const added = written.slice(agreementOn(name, 'en_VN').count);
  for (const [index, locale] of locales.entries()) {
    const catalogue = catalogues[index] ?? {};
    const missing = added.filter(([key]) => !(key in catalogue));
    if (!locale.startsWith('en_') || missing.length === 0) continue;
    const filled = { ...catalogue, ...Object.fromEntries(missing) };
    catalogues[index] = filled;
    writeFileSync(new URL(`${locale}.json`, folder), `${JSON.stringify(filled, null, 1)}\n`);
  }
}

/** New texts that can't be read yet. Some locales lack agreed ones for good. */
function incomplete(name: string, catalogues: readonly Catalogue[]): string[] {
  const added = locales.flatMap((locale, index) =>
    Object.keys(catalogues[index] ?? {}).slice(agreementOn(name, locale).count),
  );
  return [...new Set(added)].flatMap((key) => {
    const lacking = locales.filter((_, index) => !(key in (catalogues[index] ?? {})));
    return lacking.length > 0 ? `${name}: ${key} has no text in ${lacking.join(', ')}` : [];
  });
}

let wrong = 0;
for (const packageFolder of readdirSync(packages)) {
  const folder = new URL(`${packageFolder}/l10n/`, packages);
  if (!existsSync(folder) || unread.includes(packageFolder)) continue;
  // The texts of a product stand in its core package, under the product's name.
  const name = packageFolder.replace(/_core$/, '');
  const missing = locales.filter((locale) => !existsSync(new URL(`${locale}.json`, folder)));
  if (missing.length > 0) {
    console.error(`${name}: l10n/ has no ${missing.map((locale) => `${locale}.json`).join(', ')}`);
    wrong++;
    continue;
  }
  const catalogues = locales.map(
    (locale) => JSON.parse(readFileSync(new URL(`${locale}.json`, folder), 'utf8')) as Catalogue,
  );
  if (!isCheck) fillEnglish(name, folder, catalogues);
  // The check of the texts says so by itself.
  for (const fault of isCheck ? [] : incomplete(name, catalogues)) {
    console.error(fault);
    wrong++;
  }
  const file = new URL(`L10n${pascalCase(name)}.ts`, folder);
  const text = accessorOf(name, catalogues);
  if (existsSync(file) && readFileSync(file, 'utf8') === text) continue;
  if (!isCheck) {
    writeFileSync(file, text);
    continue;
  }
  console.error(`${name}: the accessor is older than its catalogues: run "npm run l10n"`);
  wrong++;
}
process.exitCode = wrong > 0 ? 1 : 0;
