/*
 * Offers levels of education and demands that one is selected. The items on offer and the selected
 * property share one choice type, so both accept the same set of answers.
 */
import { children, element, settable } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { missing, rulesOf } from '../steps/fieldRules.ts';
import { choiceElement, choiceOf } from './choice.ts';

/**
 * A key and its text can differ, as with pass12th and "in12thPass", so look the text up here
 * instead of reusing the key.
 */
export const educationTexts = {
  elementarySchool: 'elementarySchool',
  juniorSchool: 'juniorSchool',
  highSchool: 'highSchool',
  bachelor: 'bachelor',
  masters: 'masters',
  lessThan10th: 'lessThan10th',
  pass10th: 'in10thPass',
  pass12th: 'in12thPass',
  illiterate: 'withoutEducation',
  academy: 'academy',
  phd: 'phd',
} as const;
const educationType = choiceOf('EducationType', educationTexts);

export class EducationSelectionItem extends choiceElement('educationSelectionItem', educationType) {}

export class EducationLevel extends element(
  'educationLevel',
  { educations: children(EducationSelectionItem), selectedEducation: settable(educationType) },
  CompletedElement,
) {}

/**
 * An answer the app doesn't know is read as undefined and so counts as missing.
 */
export const educationLevelRules = rulesOf(
  EducationLevel,
  ['selectedEducation'],
  ({ selectedEducation }) => ({ selectedEducation: missing(selectedEducation) }),
  { refusal: 'repeatable' },
);
