/*
 * Declares the step that asks for details of an occupation that is already known, and the rules
 * that judge the entries. The economicalStatus of the element selects the details through isAsked,
 * and the rules add a problem entry just for those. The net worth is asked of everybody.
 */
import { children, dateTimeAs, element, optional, settable, text } from 'dynamic_forms';
import { type DateTime, epochMilliseconds } from 'sarvo_shared_core';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';
import { missing, type Problem, problemOfText, rulesOf } from '../steps/fieldRules.ts';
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

/**
 * An occupation that isn't listed, or an unknown one, is asked for the start date alone. That
 * differs from an empty list: unemployed is asked for none of the three.
 */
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

/**
 * Spreading false adds nothing, so a detail that isn't asked has no key, while one that is asked
 * and right has a key with undefined. The check that accepts everything lets names with accents
 * pass.
 */
export const occupationDetailsRules = rulesOf(
  OccupationDetails,
  ['netWorthCodeSelected', 'employerOrUniversityName', 'employedFrom', 'industryCodeSelected'],
  ({ netWorthCodeSelected, employerOrUniversityName, employedFrom, industryCodeSelected }, element) => ({
    ...(isAsked('name', element) && {
      employerOrUniversityName: problemOfText(employerOrUniversityName, () => true),
    }),
    ...(isAsked('industry', element) && { industryCodeSelected: missing(industryCodeSelected) }),
    ...(isAsked('start', element) && { employedFrom: problemOfStart(employedFrom, element) }),
    netWorthCodeSelected: missing(netWorthCodeSelected),
  }),
);

/**
 * A student gets no problem here whatever the date is, although the date is asked. For employed, a
 * missing date and one before the limit give the same problem.
 */
function problemOfStart(start: DateTime | undefined, element: OccupationDetails): Problem | undefined {
  // Where a name tells enough, the date may be left out.
  if (isAsked('name', element)) return undefined;
  // The calendar doesn't show one that is too early.
  const limit = epochMilliseconds(element.occupationStartDateLimit);
  // The limit is included: with 2020-01-02 as the limit, that day passes and 2020-01-01 does not.
  return start && epochMilliseconds(start) >= limit ? undefined : 'requiredField';
}
