/*
 * Asks for the marital status and the number of people who depend on the applicant; both are
 * needed before the step can be saved. The choice type is exported because the personal
 * information offers the same states.
 */
import { children, element, integer, optional, settable } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { missing, type Problem, rulesOf } from '../steps/fieldRules.ts';
import { choiceElement, choiceOf } from './choice.ts';

export const maritalStatusTexts = {
  single: 'single',
  married: 'married',
  liveInPartner: 'liveInPartner',
  separated: 'separated',
  divorced: 'divorced',
  widowed: 'widowed',
} as const;
export const maritalStatusType = choiceOf('MaritalStatusType', maritalStatusTexts);

export class MaritalStatusSelectionItem extends choiceElement(
  'maritalStatusSelectionItem',
  maritalStatusType,
) {}

export class MaritalStatus extends element(
  'maritalStatus',
  {
    maritalStates: children(MaritalStatusSelectionItem),
    numberDependents: settable(optional(integer)),
    selectedMaritalStatus: settable(maritalStatusType),
  },
  CompletedElement,
) {}

/**
 * The two names decide what is read and written, and the result of the check has a problem or
 * undefined for both.
 */
export const maritalStatusRules = rulesOf(
  MaritalStatus,
  ['selectedMaritalStatus', 'numberDependents'],
  ({ selectedMaritalStatus, numberDependents }) => ({
    selectedMaritalStatus: missing(selectedMaritalStatus),
    numberDependents: problemOfNumber(numberDependents),
  }),
  { answers: { maritalStates: 'selectedMaritalStatus' } },
);

function problemOfNumber(dependents: number | undefined): Problem | undefined {
  // Compared with undefined because 0 is a full answer: nobody depends on the applicant.
  if (dependents === undefined) return 'maritalStatusHelpText';
  // The limit itself passes: 50 is accepted, 51 is not.
  return dependents > 50 ? 'mostDependents' : undefined;
}
