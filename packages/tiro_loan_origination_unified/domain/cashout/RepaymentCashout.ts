import {
  changeOf,
  children,
  type ElementClass,
  element,
  oneOf,
  optional,
  settable,
  text,
} from 'dynamic_forms';
import { ApplicationForm, CompletedElement, type StepRules } from 'tiro_loan_shared/forms';
import { BankListItem } from '../disbursement/DisbursementMethod.ts';

const changeable = settable(optional(text));
const repaymentCashoutTypes = ['overTheCounter', 'autoDebit', 'creditToMyAccount'] as const;
export type RepaymentCashoutType = (typeof repaymentCashoutTypes)[number];

/** A way for money to come or go: by an account, or at somebody's counter. */
export class RepaymentCashout extends element(
  '',
  {
    accountName: changeable,
    accountNumber: changeable,
    bankList: children(BankListItem),
    selectedBankName: changeable,
    selectedSyncCode: changeable,
    selectedType: settable(oneOf('RepaymentCashoutType', repaymentCashoutTypes)),
  },
  CompletedElement,
) {}

/** How the customer receives the loan. */
export class CashoutMethod extends element(
  'cashoutMethod',
  { overTheCounterBankList: children(BankListItem) },
  RepaymentCashout,
) {}

/** How the customer pays the instalments. */
export class RepaymentMethod extends element('repaymentMethod', {}, RepaymentCashout) {}

export interface MethodChoice {
  readonly selectedType: RepaymentCashoutType | undefined;
  readonly accountName: string | undefined;
  readonly accountNumber: string | undefined;
  readonly selectedBankName: string | undefined;
  /** Who pays out over the counter. */
  readonly partnerName: string | undefined;
}

export const partnersOf = (method: RepaymentCashout): readonly BankListItem[] =>
  method instanceof CashoutMethod ? method.overTheCounterBankList : [];

const rulesFor = <E extends RepaymentCashout>(
  Type: ElementClass<E>,
  read: (element: E) => MethodChoice,
): StepRules<E, MethodChoice> => ({
  Type,
  read,
  write(method, { selectedType, partnerName, ...account }) {
    const isAtCounter = selectedType === 'overTheCounter';
    const name = isAtCounter ? partnerName : account.selectedBankName;
    const banks = isAtCounter ? partnersOf(method) : method.bankList;
    const bank = banks.find(({ bankName }) => bankName === name);
    const own: RepaymentCashout = method;
    return [
      changeOf(own, 'accountName', isAtCounter ? undefined : account.accountName),
      changeOf(own, 'accountNumber', isAtCounter ? undefined : account.accountNumber),
      changeOf(own, 'selectedBankName', name),
      changeOf(own, 'selectedType', selectedType),
      changeOf(own, 'selectedSyncCode', bank?.bankBranchSyncCode),
    ];
  },
  isReady({ selectedType, partnerName, selectedBankName, accountName, accountNumber }, method) {
    if (selectedType === 'overTheCounter')
      return partnerName !== undefined || !(method instanceof CashoutMethod);
    return !!selectedBankName && !!accountName?.trim() && !!accountNumber?.trim();
  },
  refusal: 'repeatable',
});

export const cashoutRules = rulesFor(CashoutMethod, (method) => {
  const { selectedType = 'creditToMyAccount', selectedBankName, accountName, accountNumber } = method;
  const isAtCounter = selectedType === 'overTheCounter';
  return {
    selectedType,
    accountName,
    accountNumber,
    selectedBankName: isAtCounter ? undefined : selectedBankName,
    partnerName: isAtCounter ? selectedBankName : undefined,
  };
});

/** Who gets the loan on an account is likely to pay it back from there. */
export const repaymentRules = rulesFor(RepaymentMethod, (method) => {
  const { selectedType = 'autoDebit', bankList } = method;
  const form = method.getFirstParentOfType(ApplicationForm);
  const cashout = form?.components.find((it): it is CashoutMethod => it instanceof CashoutMethod);
  const isKnown = bankList.some(({ bankName }) => bankName === cashout?.selectedBankName);
  const usual = isKnown ? cashout : undefined;
  return {
    selectedType,
    accountName: method.accountName ?? usual?.accountName,
    accountNumber: method.accountNumber ?? usual?.accountNumber,
    selectedBankName: method.selectedBankName || usual?.selectedBankName,
    partnerName: undefined,
  };
});
