/*
 * Defines two steps of the loan form, one for how the customer receives the cash and one for how
 * they repay it. Each gives loanStep its rules, wording and summary, and both get their fields
 * from methodFields, so a change there affects the two alike.
 */
import {
  cashoutRules,
  type RepaymentCashout,
  type RepaymentCashoutType,
  repaymentRules,
} from '../../domain/cashout/RepaymentCashout.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { StepText } from '../steps/LoanStep.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { methodFields } from './MethodFields.tsx';

/**
 * These names are for the summary and can differ from the option titles: creditToMyAccount reads
 * creditToBank here but creditToMyBankAccount in the list.
 */
const names: Readonly<Record<RepaymentCashoutType, StepText>> = {
  overTheCounter: 'overTheCounter',
  autoDebit: 'autoDebitArrangement',
  creditToMyAccount: 'creditToBank',
};

/**
 * The label is fixed when the step is defined, the choice comes later. Each pair is a label and
 * its value, and a missing value leaves its pair out: autoDebit with a bank gives two pairs, a
 * type alone gives one, and no choice gives an empty list.
 */
const summaryOf =
  (label: StepText) =>
  ({ selectedType, selectedBankName }: RepaymentCashout) => [
    ...(selectedType ? [[l10n[label], l10n[names[selectedType]]] as const] : []),
    ...(selectedBankName ? [[l10n.bankName, selectedBankName] as const] : []),
  ];

/**
 * The counter is configured here, but the fields still hide it for an element that does not offer
 * it.
 */
export const cashoutMethod = loanStep({
  rules: cashoutRules,
  screen: 'CashoutScreen',
  title: 'cashOOutMethod',
  heading: 'cashout',
  Fields: methodFields({
    prompt: 'pickACashOOutMethod',
    explanation: 'thisHowReceiveCash',
    bankDetails: 'bankDetails',
    options: [
      {
        type: 'creditToMyAccount',
        title: 'creditToMyBankAccount',
        description: 'claimYourCashInstantly',
        motif: 'cash',
      },
      {
        type: 'overTheCounter',
        title: 'overTTheCounter',
        description: 'personalyPickUpYourCash',
        motif: 'shop',
      },
    ],
  }),
  summary: summaryOf('cashoutMethod'),
  events: {},
});

/**
 * Shares the counter type with the cashout step, but describes it as a way to pay instalments.
 */
export const repaymentMethod = loanStep({
  rules: repaymentRules,
  screen: 'RepaymentCashoutScreen',
  title: 'repaymentMMethod',
  heading: 'repayment',
  Fields: methodFields({
    prompt: 'pickARepaymentMethod',
    explanation: 'thisIsHowRepay',
    bankDetails: 'yourBankDetails',
    options: [
      {
        type: 'autoDebit',
        title: 'autoDebitArrangement',
        description: 'automaticallyInstallment',
        motif: 'calendar',
        isRecommended: true,
      },
      {
        type: 'overTheCounter',
        title: 'overTTheCounter',
        description: 'payMonthlyInstallment',
        motif: 'shop',
      },
    ],
  }),
  summary: summaryOf('repaymentMethod'),
  events: {},
});
