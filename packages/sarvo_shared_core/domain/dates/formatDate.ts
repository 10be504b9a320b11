/*
 * Writes dates by a pattern and reads them back. Writing replaces each run of one letter through a
 * table of writers, which take month names from the current locale at the moment of the call.
 * Reading turns the pattern into a regular expression, collects the numbers by field and lets
 * `Temporal` decide whether they make a real date.
 */
import { Messages } from 'sarvo_l10n';
import { Temporal } from 'temporal-polyfill';

/** Any date, with or without a time. */
export interface DateFields {
  readonly year: number;
  readonly month: number;
  readonly day: number;
  readonly hour?: number;
  readonly minute?: number;
  readonly second?: number;
}

interface MonthNames {
  readonly long: readonly string[];
  readonly short: readonly string[];
}

const numbered = (name: string) => Array.from({ length: 12 }, (_, index) => `${name} ${index + 1}`);
const words = (names: string) => names.split(' ');

const months: Readonly<Record<string, MonthNames>> = {
  vi: { long: numbered('Tháng'), short: numbered('Thg') },
  id: {
    long: words('Januari Februari Maret April Mei Juni Juli Agustus September Oktober November Desember'),
    short: words('Jan Feb Mar Apr Mei Jun Jul Agu Sep Okt Nov Des'),
  },
  hi: {
    long: words('जनवरी फ़रवरी मार्च अप्रैल मई जून जुलाई अगस्त सितंबर अक्टूबर नवंबर दिसंबर'),
    short: words('जन॰ फ़र॰ मार्च अप्रैल मई जून जुल॰ अग॰ सित॰ अक्टू॰ नव॰ दिस॰'),
  },
};
const englishMonths: MonthNames = {
  long: words('January February March April May June July August September October November December'),
  short: words('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
};

/**
 * Keyed by the first two letters of the locale, so "id_ID" finds "id"; a language without an entry
 * gets English names.
 */
const monthNames = () => months[Messages.locale.slice(0, 2)] ?? englishMonths;
const pad = (value: number, width: number) => String(value).padStart(width, '0');

/**
 * The key is the pattern letter and `width` the length of its run: for March "M" gives "3", "MM"
 * gives "03", "MMM" the short name and longer runs the long one.
 */
const letters: Readonly<Record<string, (date: Required<DateFields>, width: number) => string>> = {
  y: ({ year }, width) => (width === 2 ? pad(year % 100, 2) : pad(year, width)),
  M: ({ month }, width) => withinText(monthText(month, width)),
  L: ({ month }, width) => monthText(month, width),
  d: ({ day }, width) => pad(day, width),
  H: ({ hour }, width) => pad(hour, width),
  // Hours 0 and 12 both leave 0, which `||` turns into 12; 20 becomes 8.
  h: ({ hour }, width) => pad(hour % 12 || 12, width),
  m: ({ minute }, width) => pad(minute, width),
  s: ({ second }, width) => pad(second, width),
  a: ({ hour }) => (hour < 12 ? 'AM' : 'PM'),
};

function monthText(month: number, width: number): string {
  if (width < 3) return pad(month, width);
  return monthNames()[width === 3 ? 'short' : 'long'][month - 1] ?? '';
}

/** Vietnamese numbers its months, and writes them small within a sentence. */
const withinText = (month: string) => (Messages.locale.startsWith('vi') ? month.toLowerCase() : month);

/**
 * Writes a date by a pattern like "dd/MM/yyyy HH:mm". The names of months are in the customer's language: "LLLL" and
 * "LLL" stand alone, "MMMM" within a sentence.
 */
export function formatDate(date: DateFields, pattern: string): string {
  const { year, month, day, hour = 0, minute = 0, second = 0 } = date;
  const fields = { year, month, day, hour, minute, second };
  // A letter without a writer stays as it stands. There is no quoting, so a known letter inside a
  // literal word would be replaced too.
  return pattern.replace(/([a-zA-Z])\1*/g, (run, letter) => letters[letter]?.(fields, run.length) ?? run);
}

const fieldNames: Readonly<Record<string, keyof DateFields>> = {
  y: 'year',
  M: 'month',
  d: 'day',
  H: 'hour',
  m: 'minute',
  s: 'second',
};

/** Reads a date written by a pattern of numbers; nothing where the text doesn't follow it or names no real day. */
export function parseDate(text: string, pattern: string): Temporal.PlainDateTime | undefined {
  const names: (keyof DateFields)[] = [];
  // `names` is filled in the order of the groups, so "dd/MM/yyyy" gives day, month, year. The
  // run's length doesn't matter here: "1/2/2024" fits that pattern as well.
  const shape = pattern.replace(/([yMdHms])\1*|[^a-zA-Z]/g, (run, letter?: string) => {
    const name = fieldNames[letter ?? ''];
    if (name === undefined) return `\\u{${run.codePointAt(0)?.toString(16)}}`;
    names.push(name);
    return name === 'year' ? '(\\d{4})' : '(\\d{1,2})';
  });
  const match = new RegExp(`^${shape}$`, 'u').exec(text.trim());
  if (match === null) return undefined;
  // Group 0 is the whole match, hence the shift by one.
  const fields = Object.fromEntries(names.map((name, index) => [name, Number(match[index + 1])]));
  try {
    // Fields that the pattern lacks come from the defaults, so "HH:mm" gives a time on 1 January
    // 1970. Without `reject`, 31/02/2024 would quietly become 29 February.
    return Temporal.PlainDateTime.from({ year: 1970, month: 1, day: 1, ...fields }, { overflow: 'reject' });
  } catch {
    return undefined;
  }
}
