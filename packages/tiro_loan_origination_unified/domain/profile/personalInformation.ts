import { children, element, optional, settable, text } from 'dynamic_forms';
import { CompletedElement, rulesOf } from 'tiro_loan_shared/forms';
import { MaritalStatusSelectionItem, maritalStatusType } from './maritalStatus.ts';

const entry = settable(optional(text));

export class PersonalInformation extends element(
  'personalInformation',
  {
    emailAddress: entry,
    maritalStates: children(MaritalStatusSelectionItem),
    mothersFullName: entry,
    secondaryPhone: entry,
    selectedMaritalStatus: settable(maritalStatusType),
  },
  CompletedElement,
) {}

/** Found anywhere in the text, so that a number with its country passes too. */
export const secondaryPhonePattern = /[6-9][0-9]{9}/;
export const mothersNamePattern = /^[A-Za-z][A-Za-z\s.'-]*$/;

export const personalInformationRules = rulesOf(
  PersonalInformation,
  ['selectedMaritalStatus', 'secondaryPhone', 'mothersFullName'],
  ({ selectedMaritalStatus, secondaryPhone = '', mothersFullName = '' }, _element, ownPhone) =>
    selectedMaritalStatus !== undefined &&
    secondaryPhone !== ownPhone &&
    secondaryPhonePattern.test(secondaryPhone) &&
    mothersNamePattern.test(mothersFullName),
  'repeatable',
);
