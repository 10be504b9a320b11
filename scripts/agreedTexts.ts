import { readFileSync } from 'node:fs';
import { type LocaleName, locales } from '../packages/sarvo_l10n/locales.ts';

const linesOf = (file: string) =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .trimEnd()
    .split('\n')
    .slice(1);

/** "188:ab12cd34" for each package and locale: the number of agreed texts and the fingerprint of their wording. */
const agreements = new Map(
  linesOf('l10n-agreed.txt')
    .map((line) => line.split(/\s+/))
    .map(([name = '', ...cells]) => [name, cells]),
);

interface ChangedText {
  readonly agreed: string;
  readonly now: string;
}

/** Which agreed texts the app says otherwise. The lender reads that table, so it has both wordings and the reason. */
const changes = new Map<string, ChangedText>(
  linesOf('l10n-changed.tsv').flatMap((line) => {
    const [name, key, places = '', ...wordings] = line.split('\t');
    const [agreed = '', now = ''] = wordings.map((wording) => wording.replaceAll('\\n', '\n'));
    return places.split(' ').map((locale) => [`${name} ${locale} ${key}`, { agreed, now }] as const);
  }),
);

/** None where the app says what was agreed. */
export const changeOf = (name: string, locale: LocaleName, key: string) =>
  changes.get(`${name} ${locale} ${key}`);

/** The texts that a file begins with are agreed with the lender: how many, and their fingerprint. */
export function agreementOn(name: string, locale: LocaleName) {
  const agreement = agreements.get(name)?.[locales.indexOf(locale)] ?? '0';
  return { agreement, count: Number.parseInt(agreement, 10) };
}
