import type { Decimal } from 'decimal.js';
import { Messages } from 'sarvo_l10n';
import { formatNumber, localeOfLanguage, type NumberLocale, numberSymbols } from './numberFormat.ts';

interface CurrencyConfig {
  readonly symbol: string;
  readonly locale: NumberLocale;
  /** In lower case. */
  readonly code: string;
  readonly decimalDigits: number;
  /** Empty: the locale's own. */
  readonly pattern: string;
}

const knownCurrencies = {
  vnd: { symbol: '₫', locale: 'vi', code: 'vnd', decimalDigits: 0, pattern: '' },
  idr: { symbol: 'Rp', locale: 'in', code: 'idr', decimalDigits: 0, pattern: '' },
  php: { symbol: '₱', locale: 'tl', code: 'php', decimalDigits: 2, pattern: '¤#,##0.00' },
  inr: { symbol: '₹', locale: 'hi', code: 'inr', decimalDigits: 0, pattern: '' },
} as const satisfies Record<string, CurrencyConfig>;
type KnownCode = keyof typeof knownCurrencies;

const KnownCurrencies = {
  getConfig(code: string | undefined): CurrencyConfig | undefined {
    const known = code?.toLowerCase() ?? '';
    return Object.hasOwn(knownCurrencies, known) ? knownCurrencies[known as KnownCode] : undefined;
  },
};

interface CurrencyOptions {
  readonly currency?: string | undefined;
  readonly showSymbol?: boolean | undefined;
  /** The currency's own number of decimals when left out. */
  readonly decimalDigits?: number | undefined;
}

const currenciesByCountry: Readonly<Record<string, KnownCode>> = {
  VN: 'vnd',
  ID: 'idr',
  PH: 'php',
  IN: 'inr',
};

let base: CurrencyConfig | undefined;

/** How every amount of the app is written. */
export const CurrencyFormatter = {
  /** Sets the market's currency. */
  init(code: string): void {
    base = KnownCurrencies.getConfig(code);
  },

  get baseCurrency(): CurrencyConfig {
    base ??= currencyOfLocale();
    return base;
  },

  currencySymbol(code: string): string | undefined {
    return KnownCurrencies.getConfig(code)?.symbol;
  },

  currencyLocale(code: string): NumberLocale {
    return KnownCurrencies.getConfig(code)?.locale ?? 'en_US';
  },

  /** In the market's currency, unless told otherwise. May end in a no-break space when the symbol is left out. */
  formatCurrency(value: number | Decimal, options: CurrencyOptions = {}): string {
    const { currency = '', showSymbol = true, decimalDigits } = options;
    const wanted = currency.trim().toLowerCase();
    const market = CurrencyFormatter.baseCurrency;
    const config = wanted === '' || wanted === market.code ? market : KnownCurrencies.getConfig(wanted);
    if (config === undefined) return formatForeign(value, wanted, decimalDigits);
    return formatNumber(value, {
      locale: config.locale,
      pattern: config.pattern || numberSymbols[config.locale].currencyPattern,
      symbol: showSymbol ? config.symbol : '',
      decimalDigits: decimalDigits ?? config.decimalDigits,
    });
  },

  /** For what is paid as it is shown, to the paisa. */
  formatExactly(value: Decimal, currency?: string): string {
    const isWhole = value.isInteger();
    return CurrencyFormatter.formatCurrency(value, { currency, ...(!isWhole && { decimalDigits: 2 }) });
  },
};

/** A currency of no market is named by its code, also where no symbol was asked for: an amount needs its unit. */
function formatForeign(value: number | Decimal, code: string, decimalDigits = 2): string {
  const locale = localeOfLanguage();
  const pattern = numberSymbols[locale].currencyPattern;
  return formatNumber(value, { locale, pattern, symbol: code.toUpperCase(), decimalDigits });
}

function currencyOfLocale(): CurrencyConfig {
  const code = currenciesByCountry[Messages.locale.slice(3)] ?? 'vnd';
  return { ...knownCurrencies[code], locale: 'en_US', pattern: '' };
}
