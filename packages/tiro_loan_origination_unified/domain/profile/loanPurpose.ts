/*
 * Offers purposes for a loan and demands that one is selected. A single table gives both the
 * answers that are accepted and the names of their texts, so a purpose added there is known to the
 * items and to the selected property at once.
 */
import { children, element, settable } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { missing, rulesOf } from '../steps/fieldRules.ts';
import { choiceElement, choiceOf } from './choice.ts';

/**
 * Whoever looks up a text has to handle undefined, since four purposes have none here. They still
 * need their keys, or they would be missing from the type. Elsewhere the text may differ from the
 * key: loanRepaymentBank goes with "loanRepayment".
 */
export const purposeTexts = {
  transportationVehicles: 'transportationVehicles',
  householdEquipments: 'householdEquipments',
  conpumptionsGoods: 'conpumptionsGoods',
  educationExpenses: 'educationExpenses',
  medicalTreatment: 'medicalTreatment',
  travelExpenses: 'travelExpenses',
  culturalExpenses: 'culturalExpenses',
  sportExpenses: 'sportExpenses',
  houseRenovation: 'houseRenovation',
  others: 'others',
  marriage: 'marriage',
  festivalFamily: 'festivalFamilyFunction',
  householdExpanses: 'householdExpences',
  assetPurchase: 'assetPurchases',
  loanRepaymentBank: 'loanRepayment',
  business: 'business',
  // For these, the back-end always sends a text.
  investmentNewBusiness: undefined,
  investmentBusinessExpansion: undefined,
  loanRepaymentFamily: undefined,
  walletTransaction: undefined,
} as const;
const purposeType = choiceOf('LoanPurposeType', purposeTexts);

export class LoanPurposeSelectionItem extends choiceElement('loanPurposeSelectionItem', purposeType) {}

class LoanPurpose extends element(
  'loanPurpose',
  { purposes: children(LoanPurposeSelectionItem), selectedPurpose: settable(purposeType) },
  CompletedElement,
) {}

export const loanPurposeRules = rulesOf(
  LoanPurpose,
  ['selectedPurpose'],
  ({ selectedPurpose }) => ({ selectedPurpose: missing(selectedPurpose) }),
  { refusal: 'repeatable' },
);
