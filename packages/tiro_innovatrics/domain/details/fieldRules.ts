import type { Temporal } from 'temporal-polyfill';
import type { GenderType } from 'tiro_domain';

/** The markets whose identity cards differ. */
export type CountryCode = 'vn' | 'id' | 'ph' | 'universal';

/** What an identity number has to agree with. */
export interface CardFacts {
  /** What the back-end expects of numbers on this kind of document. */
  readonly pattern?: string | undefined;
  readonly length?: number | undefined;
  readonly dateOfBirth?: Temporal.PlainDate | undefined;
  readonly gender?: GenderType | undefined;
}

interface FieldRules {
  /** The age of the oldest customers. */
  readonly oldest: number;
  readonly idNumber: (text: string, card: CardFacts) => boolean;
  readonly name: (text: string, isOptional?: boolean) => boolean;
  readonly houseNumber: (text: string) => boolean;
  readonly streetName: (text: string) => boolean;
}

/** For a class of characters: those of Vietnamese names, also with their marks apart. */
export const vietnameseLetters =
  'a-zA-Z\u00C0-\u00D6\u00D8-\u00F6\u00F8-\u0100\u0102-\u024F\u0300\u0301\u0303\u0309\u0323\u1010' +
  "\u1E00-\u1EFF\u2C60-\u2C7F\uA720-\uA7FF\uAB30-\uAB65\\-. '";

const philippineLetters =
  'a-zA-Z\u00C7\u00D1\u00E0-\u00E2\u00E7-\u00EA\u00EC-\u00EE\u00F1-\u00F4\u00F9-\u00FB\u1E08\u1E09' +
  '"\'`\u00B4\u2018\u2019\u201C\u201D';

const vietnameseName = new RegExp(`^[${vietnameseLetters}]*$`);
const philippineName = new RegExp(`^[${philippineLetters}\\-. ]*$`);
const addressText = new RegExp(`^(?:[${philippineLetters}0-9()/&;\\-.,#]|g\u0303| (?! ))+$`);
/** One blank between words, and none before them. */
const words = /^(?:\S+(?:\s\S+)*)?\s*$/;
const noSymbols = /^[^_!¡?÷¿+=@#$%ˆ&*(){}|~<>;:]+$/;

/** Province, two areas, birthday (a woman's day is 40 later) and a number that is not 0000. */
const indonesianNumber =
  /^(1[1-9]|21|[37][1-6]|5[1-3]|6[1-5]|[89][12])\d{4}([04][1-9]|[1256]\d|[37][01])(0[1-9]|1[0-2])\d{2}(?!0000)\d{4}$/;

/** What each market accepts in the fields of an identity card. */
export const fieldRules: Readonly<Record<CountryCode, FieldRules>> = {
  vn: {
    oldest: 60,
    idNumber: (text, { pattern }) => text !== '' && matches(text, pattern, /^(\d{9}|\d{12})$/),
    name: (text) => text.length <= 90 && /\s/.test(text) && vietnameseName.test(text) && words.test(text),
    houseNumber: (text) => text.length <= 20 && noSymbols.test(text),
    streetName: (text) => text.length <= 40 && noSymbols.test(text),
  },
  id: {
    oldest: 100,
    idNumber: (text, { dateOfBirth, gender }) =>
      dateOfBirth !== undefined &&
      indonesianNumber.test(text) &&
      text.slice(6).includes(birthdayCode(dateOfBirth, gender)),
    name: (text) => /^[a-zA-Z.\-'\s]+$/.test(text),
    houseNumber: (text) => addressText.test(text),
    streetName: (text) => addressText.test(text),
  },
  ph: {
    oldest: 60,
    idNumber: (text, { pattern, length }) =>
      text !== '' && text.length === length && matches(text, pattern, /^\d*$/),
    name: (text, isOptional = false) =>
      (isOptional || text !== '') && philippineName.test(text) && words.test(text),
    houseNumber: (text) => addressText.test(text),
    streetName: (text) => addressText.test(text),
  },
  universal: {
    oldest: 60,
    idNumber: () => true,
    name: (_text, isOptional = false) => isOptional,
    houseNumber: () => true,
    streetName: () => true,
  },
};

/** Of the market that this app is for. */
export const cardRules = fieldRules.vn;

/** Fields that only other markets ask for. All of them judge alike. */
export const otherFieldRules = {
  landmark: (text: string) => text !== '' && !/\b\s{2,}\b/.test(text),
  areaCode: (text: string) => /^\d{5}$/.test(text),
  /** The number of a neighbourhood or of a community unit. */
  unitNumber: (text: string) => text.length === 3,
  placeOfBirth: (text: string) => /^[a-zA-Z\s]+$/.test(text),
  email: (text: string) =>
    text.length >= 7 && /^[a-zA-Z0-9.!#$%&'*+-/=?^_`{|}~]+@[a-zA-Z0-9]+\.[a-zA-Z]+/.test(text),
};

/** The fields whose check has failed. */
export const failuresOf = <F extends string>(checks: Readonly<Record<F, boolean>>): ReadonlySet<F> =>
  new Set((Object.keys(checks) as F[]).filter((field) => !checks[field]));

/** The back-end's pattern is tied to the beginning only. One that is none counts as absent. */
function matches(text: string, pattern: string | undefined, usual: RegExp): boolean {
  if (!pattern) return usual.test(text);
  try {
    return new RegExp(`^${pattern}`).test(text);
  } catch {
    return usual.test(text);
  }
}

function birthdayCode({ day, month, year }: Temporal.PlainDate, gender: GenderType | undefined): string {
  const parts = [gender === 'male' ? day : day + 40, month, year % 100];
  return parts.map((part) => String(part).padStart(2, '0')).join('');
}
