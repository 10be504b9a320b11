import { children, dateTimeAs, element, integer, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement, rulesOf, type StepRules } from 'tiro_loan_shared/forms';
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

export type IncomeField = 'selectedOccupation' | Detail | 'monthlyIncome';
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

type Problem = 'missing' | 'zero' | 'invalid';

export function incomeProblemOf(field: IncomeField, values: IncomeValues): Problem | undefined {
  const value = values[field];
  if (field === 'monthlyIncome' && values.selectedOccupation === 'noIncome') return undefined;
  if (value === undefined || value === '') return 'missing';
  if (typeof value === 'number' && value <= 0) return 'zero';
  return typeof value === 'string' && patterns[field]?.test(value) === false ? 'invalid' : undefined;
}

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
  (values) => incomeFieldsOf(values).every((field) => !incomeProblemOf(field, values)),
);

/** What belongs to another occupation stays on the screen, for the case of a change of mind. */
export const incomeInformationRules: StepRules<IncomeInformation, IncomeValues> = {
  ...rules,
  hasField: (name, values) =>
    incomeFieldsOf(values).some((it) => it === name) || !details.some((it) => it === name),
  write(element, values) {
    const asked = incomeFieldsOf(values);
    const others = details.filter((it) => !asked.includes(it)).map((it) => [it, undefined]);
    return rules.write(element, { ...values, ...Object.fromEntries(others) });
  },
};
