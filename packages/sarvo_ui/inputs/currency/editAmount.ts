import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { regrouped } from '../editing/regrouped.ts';
import { edit, inserted, isAllSelected, isDeletion, onlyDigits, type TextEdit } from '../editing/TextEdit.ts';
import { readAmount } from './readAmount.ts';
import { wholeAmount } from './wholeAmount.ts';

export interface AmountLimits {
  readonly locale: NumberLocale;
  /** The most digits that can be typed one after the other. */
  readonly maxDigits?: number | undefined;
  /** The largest amount that counts. A larger one can stand in the field as long as it is edited. */
  readonly maxValue?: number | undefined;
  /** Hears of each edit whether it had an amount that can be taken. */
  readonly onRead?: ((isTaken: boolean) => void) | undefined;
}

/**
 * Groups a whole amount while it is typed. A decimal mark ends it and stays, so that what is typed behind it can't
 * make the amount a hundred times larger. Nothing but the customer's keys changes a digit: who corrects one types the
 * new one first and deletes the old one then, or the other way round.
 */
export function editAmount(oldValue: TextEdit, newValue: TextEdit, limits: AmountLimits): TextEdit {
  const { locale, maxDigits = Number.POSITIVE_INFINITY, maxValue, onRead } = limits;
  const { decimal } = numberSymbols[locale];
  const isPasted = isAllSelected(oldValue) && newValue.text.length > 1;
  const isDeleted = isDeletion(oldValue, newValue);
  const part = isPasted ? '' : inserted(oldValue, newValue);
  const pasted = isPasted || part.length > 1 ? readAmount(part || newValue.text, decimal) : '';
  if (pasted === undefined) {
    onRead?.(false);
    return oldValue;
  }
  const typed = isPasted ? edit(pasted) : newValue;
  const caret = typed.selection.end;
  const [whole = '', ...decimals] = typed.text.split(decimal);
  const mark = decimals.length > 0 ? decimal : '';

  let before = onlyDigits(whole.slice(0, caret));
  let behind = onlyDigits(whole.slice(caret));
  if (!isDeleted) {
    // Zeros that lost what stood in front of them stay until something else does.
    const zeros = behind ? /^0+/ : /^0+(?=\d)/;
    before = before.replace(zeros, '');
  } else if (hasLostOnlyMark(oldValue, newValue, decimal)) {
    // The digit beside the mark is meant, or nothing would happen.
    if (oldValue.selection.end > caret) before = before.slice(0, -1);
    else behind = behind.slice(1);
  }
  const digits = before + behind || (mark && '0');
  // In front of others, a digit may be there to take the place of the next one.
  const room = Math.max(onlyDigits(oldValue.text).length, maxDigits + (behind && !isPasted ? 1 : 0));
  const hasRoom = digits.length <= room || (isPasted && maxValue !== undefined);
  const isTaken = isDeleted || hasRoom;
  onRead?.(isTaken || (!isPasted && part.length < 2));
  if (!isTaken) return oldValue;
  const text = grouped(digits, locale) + mark;
  return caret > whole.length ? edit(text) : regrouped(edit(before + behind, before.length), text);
}

/** The amount that a field shows, as digits. */
export const amountIn = (text: string): string => onlyDigits(text).replace(/^0+(?=\d)/, '');

/** With the zeros that it begins with. */
const grouped = (digits: string, locale: NumberLocale) =>
  digits && wholeAmount(`1${digits}`, locale).replace(/^1\D?/, '');

function hasLostOnlyMark({ text }: TextEdit, { text: left, selection }: TextEdit, decimal: string): boolean {
  const lost = text.slice(selection.end, selection.end + text.length - left.length);
  return !/\d/.test(lost) && lost !== decimal;
}
