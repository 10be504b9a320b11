import { Messages } from 'sarvo_l10n';
import type { Temporal } from 'temporal-polyfill';
import type { DateTime } from './DateTime.ts';
import { type DateFields, formatDate } from './formatDate.ts';

/** A market's date patterns. */
export interface FormatConfig {
  readonly shortDateFormat: string;
  readonly mediumDateFormat: string;
  readonly longDateFormat: string;
  readonly intervalDateFormat: string;
}

let config: FormatConfig = {
  shortDateFormat: 'dd/MM',
  mediumDateFormat: 'dd/MM/yyyy',
  longDateFormat: 'dd/MM/yyyy HH:mm',
  intervalDateFormat: 'dd/MM/yyyy',
};

export function initDateFormats(formats: FormatConfig): void {
  config = formats;
}

export const shortDate = (date: DateFields): string => formatDate(date, config.shortDateFormat);
export const mediumDate = (date: DateFields): string => formatDate(date, config.mediumDateFormat);
export const longDate = (date: DateFields): string => formatDate(date, config.longDateFormat);

export const intervalTo = (start: DateFields, end: DateFields): string =>
  `${formatDate(start, config.intervalDateFormat)} - ${formatDate(end, config.intervalDateFormat)}`;

/** The month's name as it stands alone, in the customer's language. */
export const monthName = (date: DateFields): string => formatDate(date, 'LLLL');

/** "December 2026", "Tháng 12/2026". */
export const monthOfYear = (date: DateFields): string => formatDate(date, `LLLL${yearOfMonth()}`);
/** The same within a sentence: "tháng 12/2026". */
export const monthOfYearInText = (date: DateFields): string => formatDate(date, `MMMM${yearOfMonth()}`);
const yearOfMonth = () => (Messages.locale.startsWith('vi') ? '/yyyy' : ' yyyy');

/** Hours and minutes; with `is24` false the way the customer's language prefers. */
export function shortTime(date: DateFields, is24 = true): string {
  const language = Messages.locale.slice(0, 2);
  if (language === 'id') return formatDate(date, 'HH.mm');
  return formatDate(date, is24 || language === 'vi' ? 'HH:mm' : 'h:mm a');
}

/** The last second of the day. */
export function midnight(date: DateTime): Temporal.PlainDateTime {
  return date.toPlainDate().toPlainDateTime({ hour: 23, minute: 59, second: 59 });
}
