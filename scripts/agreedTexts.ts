import { readFileSync } from 'node:fs';
import { type LocaleName, locales } from '../packages/sarvo_l10n/locales.ts';

/** "188:ab12cd34" for each package and locale: the number of agreed texts and their fingerprint. */
const agreements = new Map(
  readFileSync(new URL('l10n-agreed.txt', import.meta.url), 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split(/\s+/))
    .map(([name = '', ...cells]) => [name, cells]),
);

/** The texts that a file begins with are agreed with the lender: how many, and their fingerprint. */
export function agreementOn(name: string, locale: LocaleName) {
  const agreement = agreements.get(name)?.[locales.indexOf(locale)] ?? '0';
  return { agreement, count: Number.parseInt(agreement, 10) };
}
