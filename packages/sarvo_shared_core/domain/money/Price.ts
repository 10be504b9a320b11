import { record } from 'sarvo_bloc';
import { CurrencyFormatter } from './CurrencyFormatter.ts';

type PriceType = 'totalCost' | 'percentDiscount' | 'perDay' | 'perWeek' | 'perYear';
type PricePaymentType = 'cash' | 'loan';

export interface Price {
  readonly amount: number;
  readonly type: PriceType;
  readonly paymentType: PricePaymentType;
}

export const Price = (amount: number, type: PriceType, paymentType: PricePaymentType): Price =>
  record('Price', { amount, type, paymentType });

/** The units' texts: `L10nSarvoShared` has them. */
interface PriceTexts {
  readonly abbreviationPercentDiscount: string;
  abbreviationCurrencyPerDay(symbol: string): string;
  abbreviationCurrencyPerWeek(symbol: string): string;
  abbreviationCurrencyPerYear(symbol: string): string;
}

/** Each brings the currency's symbol itself, where it has one. */
const units: Record<Exclude<PriceType, 'totalCost'>, (texts: PriceTexts, symbol: string) => string> = {
  percentDiscount: (texts) => texts.abbreviationPercentDiscount,
  perDay: (texts, symbol) => texts.abbreviationCurrencyPerDay(symbol),
  perWeek: (texts, symbol) => texts.abbreviationCurrencyPerWeek(symbol),
  perYear: (texts, symbol) => texts.abbreviationCurrencyPerYear(symbol),
};

/** A total has no unit; of other prices it is left out where no texts are given. */
export function formatPrice({ amount, type }: Price, texts?: PriceTexts): string {
  if (type === 'totalCost' || texts === undefined) return CurrencyFormatter.formatCurrency(amount);
  const number = CurrencyFormatter.formatCurrency(amount, { showSymbol: false }).trim();
  return `${number} ${units[type](texts, CurrencyFormatter.baseCurrency.symbol)}`;
}
