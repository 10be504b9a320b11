// Checks the texts of all packages and prints how many each has. The texts that l10n-agreed.txt counts are
// agreed wording: they stand first in their file; new texts come after them. Whoever has to change an agreed one adds
// it to l10n-changed.tsv, from which the lender hears of it.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { type LocaleName, locales } from '../packages/sarvo_l10n/locales.ts';
import { memberName } from '../packages/sarvo_l10n/PackageTexts.ts';
import { agreementOn, changeOf } from './agreedTexts.ts';

interface Catalogue {
  readonly texts: ReadonlyMap<string, string>;
  /** The keys of the agreed texts. */
  readonly agreed: ReadonlySet<string>;
}

const packages = new URL('../packages/', import.meta.url);
const faults: string[] = [];
/** Those of the market that is built. */
const shownLocales: readonly LocaleName[] = ['vi_VN', 'en_VN'];

function readCatalogue(folder: string, locale: LocaleName): Catalogue {
  const name = productOf(folder);
  const file = new URL(`${folder}/l10n/${locale}.json`, packages);
  const entries = Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>);
  const { agreement, count } = agreementOn(name, locale);
  const agreed = entries.slice(0, count);
  const wording = agreed.map(([key, text]) => {
    const change = changeOf(name, locale, key);
    if (change && change.now !== text)
      faults.push(`${name} ${locale} ${key}: l10n-changed.tsv has another text`);
    return [key, change?.agreed ?? text];
  });
  const fingerprint = createHash('sha256').update(JSON.stringify(wording)).digest('hex').slice(0, 8);
  if (agreed.length > 0 && agreement !== `${agreed.length}:${fingerprint}`) {
    faults.push(`${name} ${locale}: an agreed text changed, and l10n-changed.tsv does not say so`);
  }
  return { texts: new Map(entries), agreed: new Set(agreed.map(([key]) => key)) };
}

/** The texts of a product stand in its core package, under the product's name. */
const productOf = (folder: string) => folder.replace(/_core$/, '');

const gapsOf = (text: string) => [...new Set(text.match(/\{\d+\}/g))].sort().join(' ');

/** What is wrong with a text that was written here, or undefined. */
function faultOf(text: string, locale: LocaleName, textIn: (locale: LocaleName) => string | undefined) {
  const vietnamese = textIn('vi_VN') ?? text;
  if (text === '') return 'is empty';
  if (text.includes('{0}')) return 'counts its arguments from {0}: the first is {1}';
  if (gapsOf(text) !== gapsOf(vietnamese)) {
    return `has the arguments "${gapsOf(text)}", vi_VN has "${gapsOf(vietnamese)}"`;
  }
  // A single word may be a name or a loan word.
  if (locale === 'vi_VN' && text.trim().includes(' ') && text === textIn('en_VN')) return 'is in English';
  const isHindi = /\p{Script=Devanagari}/u.test(text);
  if (isHindi && locale !== 'hi_IN') return 'is in Hindi';
  if (/[ăđĩũơư\u1EA0-\u1EF9]/i.test(text) && locale !== 'vi_VN') return 'is in Vietnamese';
  if (!isHindi && locale === 'hi_IN' && text !== (textIn('en_IN') ?? text))
    return 'is neither Hindi nor the text of en_IN';
  return undefined;
}

/** A message may be left out of some locales only when all its texts are agreed wording. */
function checkMessage(name: string, key: string, catalogues: readonly Catalogue[]): void {
  if (catalogues.every(({ texts, agreed }) => !texts.has(key) || agreed.has(key))) return;
  const textIn = (locale: LocaleName) => catalogues[locales.indexOf(locale)]?.texts.get(key);
  for (const [index, locale] of locales.entries()) {
    const text = textIn(locale);
    const isAgreed = catalogues[index]?.agreed.has(key);
    const fault = text === undefined ? 'has no text' : !isAgreed && faultOf(text, locale, textIn);
    if (fault) faults.push(`${name} ${locale} ${key}: ${fault}`);
  }
}

const sources = readdirSync(packages)
  .filter((folder) => existsSync(new URL(`${folder}/package.json`, packages)))
  .map((folder) =>
    readdirSync(new URL(`${folder}/`, packages), { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file) && !/^l10n|node_modules|\.(test|stories)\./.test(file))
      .map((file) => readFileSync(new URL(`${folder}/${file}`, packages), 'utf8'))
      .join('\n'),
  );

/** Whether a package that reads these texts names this one. */
function isRead(accessor: string, key: string): boolean {
  const member = new RegExp(`\\b${memberName(key)}\\b`);
  return sources.some((source) => source.includes(accessor) && member.test(source));
}

const emptyOnScreen: string[] = [];

console.log('Messages by package and locale (+ empty on purpose)\n');
console.log(['package'.padEnd(30), ...locales.map((locale) => locale.padStart(8))].join(''));
for (const folder of readdirSync(packages)) {
  if (!existsSync(new URL(`${folder}/l10n/`, packages))) continue;
  const name = productOf(folder);
  const catalogues = locales.map((locale) => readCatalogue(folder, locale));
  const cells = catalogues.map(({ texts }) => {
    const empty = [...texts.values()].filter((text) => text === '').length;
    return (empty > 0 ? `${texts.size - empty}+${empty}` : `${texts.size}`).padStart(8);
  });
  console.log(name.padEnd(30) + cells.join(''));
  const accessor = readdirSync(new URL(`${folder}/l10n/`, packages)).find((file) => file.endsWith('.ts'));
  for (const locale of shownLocales) {
    for (const [key, text] of catalogues[locales.indexOf(locale)]?.texts ?? []) {
      if (accessor && text.trim() === '' && isRead(accessor.slice(0, -3), key))
        emptyOnScreen.push(`${name} ${locale} ${key}`);
    }
  }
  const keys = new Set(catalogues.flatMap(({ texts }) => [...texts.keys()]));
  for (const key of keys) checkMessage(name, key, catalogues);
}

if (emptyOnScreen.length > 0) {
  console.log(`\nEmpty, and read by a screen: nothing may need them\n\n${emptyOnScreen.join('\n')}`);
}
if (faults.length > 0) console.error(`\n${faults.join('\n')}\n\n${faults.length} faults`);
process.exitCode = faults.length > 0 ? 1 : 0;
