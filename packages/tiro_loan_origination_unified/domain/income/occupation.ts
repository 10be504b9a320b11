/*
 * Keeps the occupations in one table, from which the type, the declaration that reads them and the
 * selectable item are derived. A new key is therefore accepted everywhere at once, but what is
 * asked of it is decided in other tables.
 */
import { children, element } from 'dynamic_forms';
import { CodeListItem, SelectionItemBase } from 'tiro_loan_shared/forms';
import { choiceOf } from '../profile/choice.ts';

/**
 * The keys are the answers, the values their texts. The two can differ, as "employe" for employed
 * shows, so one can't stand in for the other.
 */
export const occupationTexts = {
  student: 'student',
  houseWife: 'houseWife',
  selfEmployed: 'selfEmployed',
  employed: 'employe',
  unemployed: 'unemployed',
  retired: 'retired',
  governmentEmployee: 'governmentEmployee',
  privateSectorEmployee: 'privateSectorEmployee',
  overseasFilipinoWorker: 'overseasWorker',
  remittance: 'remittance',
  noIncome: 'noIncome',
  // Only the back-end says what it is.
  other: undefined,
  salariedOther: 'salariedOther',
  salariedGovt: 'government',
  retiredPensioner: 'retiredPensioner',
  retiredNoPension: 'retiredNoPensioner',
  civilService: 'occupationTypeCivilService',
} as const;
export type OccupationType = keyof typeof occupationTexts;
export const occupationType = choiceOf('OccupationType', occupationTexts);

export class OccupationSelectionItem extends element(
  'occupationSelectionItem',
  { industries: children(CodeListItem), selectionItemType: occupationType },
  SelectionItemBase,
) {}
