/*
 * Offers kinds of housing and holds the one selected, both typed by the same table of answers. The
 * rules read and write just the selected property; the offered items stay as they came.
 */
import { children, element, settable } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { missing, rulesOf } from '../steps/fieldRules.ts';
import { choiceElement, choiceOf } from './choice.ts';

/**
 * Some keys differ from their texts: other goes with "otherHousing", relatives with
 * "livingRelatives".
 */
export const housingTexts = {
  owned: 'owned',
  rented: 'rented',
  shared: 'shared',
  rentedShared: 'rentedShared',
  parental: 'parental',
  provided: 'provided',
  payingGuest: 'payingGuest',
  hostel: 'hostel',
  other: 'otherHousing',
  mortgage: 'mortgage',
  relatives: 'livingRelatives',
  dormitory: 'dormitory',
} as const;
const housingType = choiceOf('HousingType', housingTexts);

export class HousingTypeSelectionItem extends choiceElement('housingTypeSelectionItem', housingType) {}

class Housing extends element(
  'housing',
  { housingTypes: children(HousingTypeSelectionItem), selectedHousingType: settable(housingType) },
  CompletedElement,
) {}

/**
 * Without a selection the problem is "requiredField", which keeps the step from being saved.
 */
export const housingRules = rulesOf(
  Housing,
  ['selectedHousingType'],
  ({ selectedHousingType }) => ({ selectedHousingType: missing(selectedHousingType) }),
  { refusal: 'repeatable' },
);
