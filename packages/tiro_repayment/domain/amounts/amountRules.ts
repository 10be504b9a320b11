import { Decimal } from 'decimal.js';
import type { RepaymentContract, RepaymentLoanContract, RepaymentRelContract } from 'tiro_domain';
import { accountProduct } from '../contracts/accountProduct.ts';

export type RepaymentAmountOptionType =
  'celDueAmount' | 'relMinimumDueAmount' | 'relTotalDueAmount' | 'customAmount';

interface AmountOption {
  readonly type: RepaymentAmountOptionType;
  /** None where the customer types it. */
  readonly amount?: Decimal | undefined;
}

export interface AmountLimits {
  readonly minimum: Decimal;
  /** The whole debt of a loan; accounts take more than is owed. */
  readonly maximum?: Decimal | undefined;
}

/** How much can be paid for a contract, in either journey. The minimum is always above zero. */
export interface AmountRules extends AmountLimits {
  /** In the order in which they are shown. */
  readonly options: readonly AmountOption[];
  /** Chosen at first, and in place of an option that is too small to be paid. */
  readonly preselected: RepaymentAmountOptionType;
  /** Who pays less is warned. */
  readonly due?: Decimal | undefined;
}

const threshold = new Decimal(50_000);
const customAmount = { type: 'customAmount' } as const;

export const amountRulesOf = (contract: RepaymentContract): AmountRules =>
  contract.contractType === 'cel' ? loanRules(contract.loanContract) : accountRules(contract.relContract);

function loanRules({ dueAmount, totalOutstandingDebt }: RepaymentLoanContract): AmountRules {
  const minimum = minimumFor(totalOutstandingDebt);
  return {
    options: [...known([{ type: 'celDueAmount', amount: dueAmount }]), customAmount],
    preselected: dueAmount?.gte(minimum) ? 'celDueAmount' : 'customAmount',
    minimum,
    maximum: totalOutstandingDebt,
    due: dueAmount,
  };
}

function accountRules(account: RepaymentRelContract): AmountRules {
  const { minimumDueAmount, totalAmountDue } = account;
  const minimum = minimumFor(totalAmountDue);
  const total = { type: 'relTotalDueAmount', amount: totalAmountDue } as const;
  const least = { type: 'relMinimumDueAmount', amount: minimumDueAmount } as const;
  const amounts = known(accountProduct(account) === 'bnpl' ? [total] : [least, total]);
  const isDue = totalAmountDue?.gt(0);
  return {
    options: [...amounts, customAmount],
    preselected: (isDue && amounts.find(({ amount }) => amount?.gte(minimum))?.type) || 'customAmount',
    minimum,
    due: minimumDueAmount,
  };
}

/** The back-end may leave an amount out. */
const known = (options: readonly AmountOption[]) => options.filter(({ amount }) => amount !== undefined);

/** A smaller debt can only be paid as a whole. */
const minimumFor = (debt: Decimal | undefined): Decimal =>
  debt?.gt(0) && debt.lt(threshold) ? debt : threshold;

/** The whole debt is the only amount that can be paid. */
export const isAllOrNothing = ({ minimum, maximum }: AmountLimits): boolean => maximum?.eq(minimum) === true;

/** What is paid when the customer types an amount. It is a whole one: the next above a debt with a fraction pays that. */
export const paidBy = ({ maximum }: Pick<AmountLimits, 'maximum'>, typed: Decimal): Decimal =>
  maximum?.ceil().eq(typed) ? maximum : typed;

/** Whether more stands in the field than is owed. Only the customer makes less of it. */
export const isAboveDebt = ({ maximum }: Pick<AmountLimits, 'maximum'>, amount: Decimal): boolean =>
  maximum?.lt(amount) === true;

export const canBePaid = (
  rules: AmountLimits,
  option: RepaymentAmountOptionType | undefined,
  amount: Decimal,
): boolean => amount.gte(rules.minimum) && !(option === 'customAmount' && isAboveDebt(rules, amount));

export const amountOf = (
  { options }: AmountRules,
  chosen: RepaymentAmountOptionType | undefined,
): Decimal | undefined => options.find(({ type }) => type === chosen)?.amount;

/** What is due can be too small to be paid; an amount of their own can always be typed. */
export const canBeChosen = (rules: AmountRules, option: RepaymentAmountOptionType): boolean =>
  option === 'customAmount' || amountOf(rules, option)?.gte(rules.minimum) === true;
