/*
 * Checks how amounts and prices are written for several currencies: symbol, grouping, decimals,
 * rounding and the unit of a price.
 */
import { Decimal } from 'decimal.js';
import { Messages } from 'sarvo_l10n';
import { beforeEach, expect, test } from 'vitest';
import { CurrencyFormatter } from './CurrencyFormatter.ts';
import { formatPrice, Price } from './Price.ts';

// The formatter keeps its currency between calls, so each test starts from the same one.
beforeEach(() => CurrencyFormatter.init('vnd'));

// Codes are accepted in any letter case and with spaces around them. "constructor" must count as
// an unknown code although every plain object inherits a property of that name. Halves round away
// from zero, and -0.4 becomes 0 without a minus. As a double 1.005 lies just below the half, yet
// 1.01 is expected.
test.each([
  ['vnd', 1500000, '1.500.000\u00a0₫'],
  ['IDR', 1234567, 'Rp1.234.567'],
  [' php ', 1234567.5, '₱1,234,567.50'],
  ['inr', 1234567, '₹12,34,567'],
  ['usd', 10, '10,00\u00a0USD'],
  ['constructor', 10, '10,00\u00a0CONSTRUCTOR'],
  ['inr', -100000, '-₹1,00,000'],
  ['vnd', -0.4, '0\u00a0₫'],
  ['vnd', 2.5, '3\u00a0₫'],
  ['vnd', -2.5, '-3\u00a0₫'],
  ['php', 1.005, '₱1.01'],
])('%s %d is written as %s', (currency, value, text) => {
  expect(CurrencyFormatter.formatCurrency(value, { currency })).toBe(text);
});

test('a decimal keeps all its digits', () => {
  // A `number` holds about 17 significant digits, too few for these 25.
  const value = new Decimal('12345678901234567890123.45');
  expect(CurrencyFormatter.formatCurrency(value, { decimalDigits: 2 })).toBe(
    '12.345.678.901.234.567.890.123,45\u00a0₫',
  );
});

test('without a market the currency is that of the locale', async () => {
  CurrencyFormatter.init('');
  await Messages.setLocale('en_PH');
  expect(CurrencyFormatter.formatCurrency(10)).toBe('₱10.00');
  await Messages.setLocale('vi_VN');
});

test('a price carries its unit in place of the symbol', () => {
  const texts = {
    abbreviationPercentDiscount: '% off',
    abbreviationCurrencyPerDay: (symbol: string) => `${symbol}/day`,
    abbreviationCurrencyPerWeek: (symbol: string) => `${symbol}/week`,
    abbreviationCurrencyPerYear: (symbol: string) => `${symbol}/year`,
  };
  expect(formatPrice(Price(1500, 'perDay', 'cash'), texts)).toBe('1.500 ₫/day');
  expect(formatPrice(Price(20, 'percentDiscount', 'cash'), texts)).toBe('20 % off');
  // `texts` has no entry for a total cost, so the amount keeps its ordinary currency form.
  expect(formatPrice(Price(1500, 'totalCost', 'cash'), texts)).toBe('1.500\u00a0₫');
});
