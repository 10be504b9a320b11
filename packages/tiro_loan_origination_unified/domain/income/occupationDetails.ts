import { children, dateTimeAs, element, optional, settable, text } from 'dynamic_forms';
import { epochMilliseconds } from 'sarvo_shared_core';
import { CodeListItem, CompletedElement, rulesOf } from 'tiro_loan_shared/forms';
import { type OccupationType, occupationType } from './occupation.ts';

const entry = settable(optional(text));
const day = dateTimeAs('yyyy-MM-dd');

export class OccupationDetails extends element(
  'occupationDetails',
  {
    economicalStatus: occupationType,
    employedFrom: settable(optional(day)),
    employerOrUniversityName: entry,
    industries: children(CodeListItem),
    industryCodeSelected: entry,
    netWorthCodeSelected: entry,
    netWorthItems: children(CodeListItem),
    occupationStartDateLimit: day,
  },
  CompletedElement,
) {}

type Detail = 'name' | 'industry' | 'start';

const details: { readonly [T in OccupationType]?: readonly Detail[] } = {
  student: ['name', 'start'],
  salariedGovt: ['name', 'industry', 'start'],
  salariedOther: ['name', 'industry', 'start'],
  selfEmployed: ['industry'],
  retiredPensioner: ['industry'],
  unemployed: [],
};

/** Whether somebody of this occupation is asked for a detail. */
export const isAsked = (detail: Detail, { economicalStatus }: OccupationDetails): boolean =>
  ((economicalStatus && details[economicalStatus]) ?? ['start']).includes(detail);

const rules = rulesOf(
  OccupationDetails,
  ['netWorthCodeSelected', 'employerOrUniversityName', 'employedFrom', 'industryCodeSelected'],
  ({ netWorthCodeSelected, employerOrUniversityName, employedFrom, industryCodeSelected }, element) => {
    if (!netWorthCodeSelected) return false;
    if (isAsked('industry', element) && !industryCodeSelected) return false;
    // Where a name tells enough, the date may be left out.
    if (isAsked('name', element)) return Boolean(employerOrUniversityName);
    if (!isAsked('start', element)) return true;
    const limit = epochMilliseconds(element.occupationStartDateLimit);
    return employedFrom !== undefined && epochMilliseconds(employedFrom) >= limit;
  },
);

const detailOf = new Map<string, Detail>([
  ['employerOrUniversityName', 'name'],
  ['industryCodeSelected', 'industry'],
  ['employedFrom', 'start'],
]);

export const occupationDetailsRules: typeof rules = {
  ...rules,
  hasField(name, _, element) {
    const detail = detailOf.get(name);
    return !detail || isAsked(detail, element);
  },
};
