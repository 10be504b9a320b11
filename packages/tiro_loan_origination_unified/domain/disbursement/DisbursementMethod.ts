import {
  children,
  element,
  integer,
  oneOf,
  optional,
  optionalChild,
  settable,
  text,
  withDefault,
} from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';

export const disbursementTypes = ['cash', 'bankAccount', 'cardAccount', 'momo'] as const;
export type DisbursementType = (typeof disbursementTypes)[number];

const changeable = settable(optional(text));

/** How an account has to be checked before it gets the money. */
export class BankValidation extends element('bankValidation', {
  applicationCode: text,
  loanType: oneOf('LoanType', ['cashLoan']),
  mode: withDefault(oneOf('BankValidationMode', ['perfios', 'manuall']), 'perfios'),
  validationRetryCount: integer,
}) {}

/** How the customer gets the money. */
export class DisbursementMethod extends element('disbursementMethod', {
  accountHolderName: changeable,
  accountNumber: changeable,
  bankBranchSyncCode: changeable,
  /** Where it is missing, the bank is asked for the holder of the account, and that is enough. */
  bankValidation: optionalChild(BankValidation),
  bankCode: changeable,
  bankName: changeable,
  cardIssuerName: changeable,
  cardNumber: changeable,
  cardReferenceNumber: changeable,
  contractCode: text,
  phoneNumber: text,
  selectedType: settable(oneOf('DisbursementType', disbursementTypes)),
  truncatedPan: changeable,
}) {}

/** A bank, or somebody else who takes and pays out money. */
export class BankListItem extends element('bankListItem', { bankBranchSyncCode: text, bankName: text }) {}

/** Forms may hold it. Nothing shows it. */
export class BankAccountDetails extends element(
  'bankAccountDetails',
  {
    bankList: children(BankListItem),
    selectedBankName: changeable,
    selectedSyncCode: changeable,
    selectedType: settable(oneOf('RepaymentMethodType', ['overTheCounter', 'autoDebit'])),
  },
  CompletedElement,
) {}
