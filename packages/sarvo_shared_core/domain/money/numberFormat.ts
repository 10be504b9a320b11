import { Decimal } from 'decimal.js';
import { Messages } from 'sarvo_l10n';

export type NumberLocale = 'vi' | 'in' | 'tl' | 'hi' | 'en_US';

interface NumberSymbols {
  readonly decimal: string;
  readonly group: string;
  /** "¤" stands for the currency's symbol. */
  readonly currencyPattern: string;
}

/** The app's own: hosts differ in their locale data, and an amount must read the same on every device. */
export const numberSymbols: Readonly<Record<NumberLocale, NumberSymbols>> = {
  vi: { decimal: ',', group: '.', currencyPattern: '#,##0.00\u00a0¤' },
  in: { decimal: ',', group: '.', currencyPattern: '¤#,##0.00' },
  tl: { decimal: '.', group: ',', currencyPattern: '¤#,##0.00' },
  hi: { decimal: '.', group: ',', currencyPattern: '¤#,##,##0.00' },
  en_US: { decimal: '.', group: ',', currencyPattern: '¤#,##0.00' },
};

const localesByLanguage: Readonly<Record<string, NumberLocale>> = { vi: 'vi', id: 'in', hi: 'hi' };

export const localeOfLanguage = (): NumberLocale => localesByLanguage[Messages.locale.slice(0, 2)] ?? 'en_US';

/** "2.5" as the language shown writes it: for rates and distances, which have no groups. */
export const localDecimal = (number: number | string): string =>
  `${number}`.replace('.', numberSymbols[localeOfLanguage()].decimal);

interface NumberFormat {
  readonly locale: NumberLocale;
  /** As in `currencyPattern`; only its grouping and what stands around the number count. */
  readonly pattern: string;
  readonly symbol: string;
  readonly decimalDigits: number;
}

/** Exact for any number of digits; rounds half away from zero. */
export function formatNumber(value: number | Decimal, format: NumberFormat): string {
  const { decimal, group } = numberSymbols[format.locale];
  const [, before = '', shape = '', after = ''] = /^([^#0]*)([#0,.]*)(.*)$/.exec(format.pattern) ?? [];
  const rounded = new Decimal(value).toDecimalPlaces(format.decimalDigits, Decimal.ROUND_HALF_UP);
  const [whole = '', fraction] = rounded.abs().toFixed(format.decimalDigits).split('.');
  const number = whole.replace(grouping(shape), group) + (fraction === undefined ? '' : decimal + fraction);
  const sign = rounded.lessThan(0) ? '-' : '';
  return sign + (before + number + after).replace('¤', () => format.symbol);
}

/** Finds the places for separators: "#,##,##0" has a last group of three digits and others of two. */
function grouping(shape: string): RegExp {
  const groups = shape.split('.')[0]?.split(',') ?? [];
  const last = groups.at(-1)?.length ?? 0;
  const others = groups.length > 2 ? groups.at(-2)?.length : last;
  return groups.length > 1 ? new RegExp(`\\B(?=(\\d{${others}})*\\d{${last}}$)`, 'g') : /(?!)/g;
}
