/*
 * Checks marital status, a second phone and the mother's name. The email address belongs to the
 * element but isn't among the names given to the rules, so they neither read, check nor write it.
 */
import { children, element, optional, settable, text } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { hasOwnLetters, missing, problemOfText, rulesOf } from '../steps/fieldRules.ts';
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
const phonePattern = /[6-9][0-9]{9}/;
/**
 * The first character must be a plain letter, so "-An" fails while "Tran O'Neil" passes.
 */
const namePattern = /^[A-Za-z][A-Za-z\s.'-]*$/;

/**
 * An empty phone skips the comparison with the own one and is reported as not entered. Letters
 * outside plain ASCII are looked for before the pattern, which would refuse them too, but with a
 * less helpful text.
 */
export const personalInformationRules = rulesOf(
  PersonalInformation,
  ['selectedMaritalStatus', 'secondaryPhone', 'mothersFullName'],
  ({ selectedMaritalStatus, secondaryPhone, mothersFullName }, _element, ownPhone) => ({
    selectedMaritalStatus: missing(selectedMaritalStatus),
    secondaryPhone:
      secondaryPhone && secondaryPhone === ownPhone
        ? 'numberMustBeDiffenrThenPrimary'
        : problemOfText(secondaryPhone, (text) => phonePattern.test(text)),
    mothersFullName: hasOwnLetters(mothersFullName)
      ? 'withoutAccents'
      : problemOfText(mothersFullName, (text) => namePattern.test(text)),
  }),
  { answers: { maritalStates: 'selectedMaritalStatus' }, refusal: 'repeatable' },
);
