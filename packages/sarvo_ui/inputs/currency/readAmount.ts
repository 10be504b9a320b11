import { onlyDigits } from '../editing/TextEdit.ts';

/** How the currencies of the markets are written behind an amount. */
const currencies = /^(đ|d|vnđ|vnd|đồng|dong|rs|inr|rupees?|रु|रुपये|रुपए|rp|idr|rupiah|php|pesos?|piso)$/;

/**
 * The whole amount in a pasted text, with a decimal mark where it had decimals. Whoever wrote it may group in another
 * way: the last mark begins the decimals unless three digits follow it. None where several numbers stand, such as an
 * amount and its date, and where a word makes another amount of the number, as in "500k".
 */
export function readAmount(text: string, decimal: string): string | undefined {
  const [found, ...others] = text.trim().matchAll(/(?:^[.,])?\d[\d\s.,'’]*/g);
  if (!found || others.length > 0) return undefined;
  const [number] = found;
  const [word] = /^[\p{L}\p{M}]+/u.exec(found.input.slice(found.index + number.length)) ?? [];
  if (word !== undefined && !currencies.test(word.toLowerCase())) return undefined;
  const [, whole, decimals = ''] = /^(|.*\d)[.,](\d*)\D*$/s.exec(number) ?? [];
  if (whole === undefined || decimals.length === 3) return onlyDigits(number);
  return onlyDigits(whole) + (/[1-9]/.test(decimals) ? decimal : '');
}
