/*
 * Declares the step that asks for occupation and income, with the rules for which fields it asks,
 * what is wrong with their values and what is written back. The selected occupation drives all of
 * this: incomeFieldsOf turns it into a list of fields, problemsOf judges just those, and write
 * clears the details that are not on the list. Both work on plain IncomeValues, which the rules
 * read from the element, so values can be judged before they are written.
 */
import { children, dateTimeAs, element, integer, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';
import {
  type FieldRules,
  hasOwnLetters,
  missing,
  type Problem,
  type Problems,
  rulesOf,
} from '../steps/fieldRules.ts';
import { OccupationSelectionItem, type OccupationType, occupationType } from './occupation.ts';

const entry = settable(optional(text));
const day = settable(optional(dateTimeAs('yyyy-MM-dd')));

export class IncomeInformation extends element(
  'incomeInformation',
  {
    companyName: entry,
    industries: children(CodeListItem),
    industryCodeSelected: entry,
    jobStartingFrom: day,
    monthlyIncome: settable(optional(integer)),
    occupationCodeSelected: entry,
    occupations: children(OccupationSelectionItem),
    professionCodeSelected: entry,
    professions: children(CodeListItem),
    selectedOccupation: settable(occupationType),
    studyStartingFrom: day,
    universityName: entry,
  },
  CompletedElement,
) {}

const job = ['companyName', 'professionCodeSelected', 'jobStartingFrom'] as const;
const studies = ['universityName', 'studyStartingFrom'] as const;
const details = [...job, ...studies];
type Detail = (typeof details)[number];

/** What is asked besides the income. */
const detailsOf: { readonly [T in OccupationType]?: readonly Detail[] } = {
  employed: job,
  selfEmployed: job,
  student: studies,
};

/**
 * The amount and the occupation are asked about in each case; a Detail only where detailsOf lists
 * it for the occupation.
 */
type IncomeField = 'selectedOccupation' | Detail | 'monthlyIncome';
export type IncomeValues = Pick<
  IncomeInformation,
  IncomeField | 'occupationCodeSelected' | 'industryCodeSelected'
>;

/** In their order on the screen. */
export const incomeFieldsOf = ({ selectedOccupation }: IncomeValues): readonly IncomeField[] => [
  'selectedOccupation',
  ...((selectedOccupation && detailsOf[selectedOccupation]) ?? []),
  'monthlyIncome',
];

const patterns: { readonly [F in IncomeField]?: RegExp } = {
  companyName: /^[ -~]+$/,
  universityName: /^[a-zA-Z0-9_ ]*$/,
};

/** They come with the occupation, and have no field of their own. */
export const occupationCodes = ['occupationCodeSelected', 'industryCodeSelected'] as const;

/** An income that was typed and deleted again. */
export const noAmount = -1;

/**
 * The order of the checks matters. Somebody without an income is let off before the amount is
 * looked at, and -1 and 0 get their own messages before the general test for a missing value,
 * which would also catch 0.
 */
function problemOf(field: IncomeField, values: IncomeValues): Problem | undefined {
  const value = values[field];
  if (field === 'monthlyIncome' && values.selectedOccupation === 'noIncome') return undefined;
  if (value === noAmount) return 'enterNumberAmount';
  if (value === 0) return 'incomeErrorZero';
  // An occupation that the app doesn't know is undefined here as well, so it counts as not
  // selected.
  if (field === 'selectedOccupation') return value === undefined ? 'pleaseSelectOccupation' : undefined;
  // A field without a pattern gives undefined here, not false, and so is only checked for being
  // there. Just a text that fails its pattern goes on to the next line: "FPT-2" as a university
  // does, because of the hyphen.
  if (!value || typeof value !== 'string' || patterns[field]?.test(value) !== false) return missing(value);
  return hasOwnLetters(value) ? 'withoutAccents' : 'enterValidField';
}

/**
 * Each field that is asked gets a key, even when nothing is wrong with it, and so do the two
 * codes. Fields of other occupations get no key: for a student there is none for companyName.
 */
const problemsOf = (values: IncomeValues): Problems =>
  Object.fromEntries([
    ...occupationCodes.map((code) => [code, undefined]),
    ...incomeFieldsOf(values).map((field) => [field, problemOf(field, values)]),
  ]);

const rules = rulesOf(
  IncomeInformation,
  [
    'monthlyIncome',
    'selectedOccupation',
    'companyName',
    'industryCodeSelected',
    'universityName',
    'jobStartingFrom',
    'studyStartingFrom',
    'professionCodeSelected',
    'occupationCodeSelected',
  ],
  problemsOf,
);

/** What belongs to another occupation stays on the screen, for the case of a change of mind. */
export const incomeInformationRules: FieldRules<IncomeInformation, IncomeValues> = {
  ...rules,
  // The undefined details are spread last, so they win over what was typed. For a student,
  // companyName, professionCodeSelected and jobStartingFrom are cleared, while the two codes pass
  // unchanged because they are not among the details. The marker -1 becomes undefined, so it isn't
  // written as an amount. The values passed in are not changed.
  write(element, values) {
    const asked = incomeFieldsOf(values);
    const others = details.filter((it) => !asked.includes(it)).map((it) => [it, undefined]);
    const monthlyIncome = values.monthlyIncome === noAmount ? undefined : values.monthlyIncome;
    return rules.write(element, { ...values, monthlyIncome, ...Object.fromEntries(others) });
  },
  answers: { occupations: 'selectedOccupation' },
  isBeyondRefusal: ({ selectedOccupation }) => selectedOccupation === 'noIncome',
};
