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
import { ApplicationForm, CompletedElement } from 'tiro_loan_shared/forms';
import { BankListItem } from '../disbursement/DisbursementMethod.ts';
import { fieldRules, missing } from '../steps/fieldRules.ts';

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

/** Cash has to come from somebody. Instalments are paid at any counter. */
export const offersCounter = (method: RepaymentCashout): boolean =>
  !(method instanceof CashoutMethod) || partnersOf(method).length > 0;

/** Where the money comes or goes, by the name that the customer chose. */
function findPartner(method: RepaymentCashout, choice: MethodChoice): BankListItem | undefined {
  const isAtCounter = choice.selectedType === 'overTheCounter';
  const name = isAtCounter ? choice.partnerName : choice.selectedBankName;
  return (isAtCounter ? partnersOf(method) : method.bankList).find(({ bankName }) => bankName === name);
}

const rulesFor = <E extends RepaymentCashout>(Type: ElementClass<E>, read: (element: E) => MethodChoice) =>
  fieldRules<E, MethodChoice>({
    Type,
    read,
    write(method, choice) {
      const { selectedType, accountName, accountNumber } = choice;
      const isAtCounter = selectedType === 'overTheCounter';
      const partner = findPartner(method, choice);
      const own: RepaymentCashout = method;
      return [
        changeOf(own, 'accountName', isAtCounter ? undefined : accountName),
        changeOf(own, 'accountNumber', isAtCounter ? undefined : accountNumber),
        changeOf(own, 'selectedBankName', partner?.bankName),
        changeOf(own, 'selectedType', selectedType),
        changeOf(own, 'selectedSyncCode', partner?.bankBranchSyncCode),
      ];
    },
    problemsOf(choice, method) {
      const selectedBankName = missing(findPartner(method, choice));
      if (choice.selectedType !== 'overTheCounter')
        return {
          selectedBankName,
          accountName: missing(choice.accountName?.trim()),
          accountNumber: missing(choice.accountNumber?.trim()),
        };
      // Instalments are paid at any counter.
      return method instanceof CashoutMethod ? { selectedBankName } : {};
    },
    refusal: 'repeatable',
  });

export const cashoutRules = rulesFor(CashoutMethod, (method) => {
  const { selectedBankName, accountName, accountNumber } = method;
  const isOffered = method.selectedType !== 'overTheCounter' || offersCounter(method);
  const selectedType = isOffered ? method.selectedType : undefined;
  return {
    selectedType: selectedType ?? 'creditToMyAccount',
    accountName,
    accountNumber,
    // Without a type, nobody knows whether it is a bank's or a counter's.
    selectedBankName: selectedType === 'creditToMyAccount' ? selectedBankName : undefined,
    partnerName: selectedType === 'overTheCounter' ? selectedBankName : undefined,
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
