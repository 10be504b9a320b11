import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { regrouped } from '../editing/regrouped.ts';
import { edit, isDeletion, onlyDigits, type TextEdit } from '../editing/TextEdit.ts';
import { wholeAmount } from './wholeAmount.ts';

export interface AmountLimits {
  readonly locale: NumberLocale;
  /** The most digits kept. */
  readonly maxDigits?: number | undefined;
  /** A larger amount becomes this one. */
  readonly maxValue?: number | undefined;
  /** Hears of each edit whether it had an amount that can be taken. */
  readonly onRead?: ((isTaken: boolean) => void) | undefined;
}

/**
 * Groups a whole amount while it is typed. A decimal mark ends it and stays, so that what is typed behind it can't
 * make the amount a hundred times larger.
 */
export function editAmount(oldValue: TextEdit, newValue: TextEdit, limits: AmountLimits): TextEdit {
  const { locale, maxDigits = Number.POSITIVE_INFINITY, maxValue = Number.POSITIVE_INFINITY } = limits;
  const { decimal } = numberSymbols[locale];
  const isPasted = isPastedWhole(oldValue, newValue);
  const typed = isPasted ? readPasted(newValue.text, decimal) : newValue;
  // Without its last digits, it would be a tenth of what was copied.
  const isTooLong = isPasted && amountIn(typed?.text ?? '').length > maxDigits;
  const isTaken = typed !== undefined && (!isTooLong || maxValue < Number.POSITIVE_INFINITY);
  limits.onRead?.(isTaken);
  if (!isTaken) return oldValue;
  const caret = typed.selection.end;
  const [whole = '', ...decimals] = typed.text.split(decimal);
  const mark = decimals.length > 0 ? decimal : '';

  let before = onlyDigits(whole.slice(0, caret));
  let behind = onlyDigits(whole.slice(caret));
  if (!isDeletion(oldValue, newValue)) {
    // Zeros that lost what stood in front of them stay until something else does.
    const zeros = behind ? /^0+/ : /^0+(?=\d)/;
    before = before.replace(zeros, '');
  } else if (hasLostOnlyMark(oldValue, newValue, decimal)) {
    // The digit beside the mark is meant, or nothing would happen.
    if (oldValue.selection.end > caret) before = before.slice(0, -1);
    else behind = behind.slice(1);
  }
  const digits = (before + behind).slice(0, isTooLong ? undefined : maxDigits) || (mark && '0');
  const text =
    (Number(digits) > maxValue ? wholeAmount(String(maxValue), locale) : grouped(digits, locale)) + mark;
  return caret > whole.length ? edit(text) : regrouped(edit(before + behind, before.length), text);
}

/** The amount that a field shows, as digits. */
export const amountIn = (text: string): string => onlyDigits(text).replace(/^0+(?=\d)/, '');

/** With the zeros that it begins with. */
const grouped = (digits: string, locale: NumberLocale) =>
  digits && wholeAmount(`1${digits}`, locale).replace(/^1\D?/, '');

function isPastedWhole({ text, selection: { start, end } }: TextEdit, newValue: TextEdit): boolean {
  return start === 0 && end === text.length && newValue.text.length > 1;
}

/**
 * Whoever wrote it may group in another way: the last mark begins the decimals unless three digits follow it.
 * A text with several numbers, such as an amount and its date, has no amount that can be told from the others.
 */
function readPasted(text: string, decimal: string): TextEdit | undefined {
  const [number = '', ...others] = text.trim().match(/(?:^[.,])?\d[\d\s.,'’]*/g) ?? [];
  if (others.length > 0) return undefined;
  const [, whole, decimals = ''] = /^(|.*\d)[.,](\d*)\D*$/s.exec(number) ?? [];
  if (whole === undefined || decimals.length === 3) return edit(onlyDigits(number));
  const hasLost = /[1-9]/.test(decimals);
  return edit(onlyDigits(whole) + (hasLost ? decimal : ''));
}

function hasLostOnlyMark({ text }: TextEdit, { text: left, selection }: TextEdit, decimal: string): boolean {
  const lost = text.slice(selection.end, selection.end + text.length - left.length);
  return !/\d/.test(lost) && lost !== decimal;
}
