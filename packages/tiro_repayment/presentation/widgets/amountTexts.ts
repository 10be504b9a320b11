/*
 * Builds the texts around choosing an amount: the options' titles, the help under the field, and
 * the reasons why an amount is refused or falls short. The functions keep no state and take the
 * texts as an argument, so they can be called outside a component. Limits come from AmountLimits,
 * and the wording depends on whether the contract is a loan or which product the account is.
 */
import type { Decimal } from 'decimal.js';
import { CurrencyFormatter } from 'sarvo_shared_core';
import type { RepaymentContract } from 'tiro_domain';
import {
  type AmountLimits,
  isAllOrNothing,
  type RepaymentAmountOptionType,
} from '../../domain/amounts/amountRules.ts';
import { accountProduct } from '../../domain/contracts/accountProduct.ts';
import type { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

type Texts = typeof L10nTiroRepayment;
type DueAmountType = Exclude<RepaymentAmountOptionType, 'customAmount'>;
/**
 * Trimmed because the result is joined to other words or put into a sentence.
 */
const money = (amount: Decimal) => CurrencyFormatter.formatCurrency(amount).trim();

/** As the product's own page calls it. */
export const amountName = (l10n: Texts, type: DueAmountType): string =>
  type === 'relMinimumDueAmount' ? l10n.repaymentMinimumDueAmount : l10n.repaymentDueAmount;

/**
 * For a due amount the money is the title and its name the subtitle. The title is undefined while
 * the amount is unknown; zero is still formatted, as a Decimal object is truthy.
 */
export const optionTexts = (l10n: Texts, type: RepaymentAmountOptionType, amount: Decimal | undefined) =>
  type === 'customAmount'
    ? { title: l10n.repaymentSelectAmountEnterCustomAmount, subtitle: l10n.repaymentSelectAmountCustomAmount }
    : { title: amount && money(amount), subtitle: amountName(l10n, type) };

/** Under the field: what may be typed. */
export function helpText(l10n: Texts, rules: AmountLimits, amount: Decimal | undefined): string {
  const { minimum, maximum } = rules;
  // Comes first: where just one amount is accepted, a range would mislead.
  if (isAllOrNothing(rules)) return l10n.repaymentSelectAmountCelAmountMustBeEqual(money(minimum));
  // Rounded up as in AmountField, whose limit is a whole number: with a maximum of 1000.4, typing
  // 1001 lands here and the text names 1001. An undefined amount falls through to the minimum.
  if (maximum && amount?.gte(maximum)) {
    return `${l10n.repaymentSelectAmountOverTotalDebtValidationMes} ${money(maximum.ceil())}`;
  }
  return `${l10n.repaymentSelectAmountMinAmountValidationMes} ${money(minimum)}`;
}

/** Why an option can't be chosen. */
export const tooSmallText = (l10n: Texts, rules: AmountLimits): string =>
  isAllOrNothing(rules)
    ? l10n.repaymentSelectAmountCelAmountMustBeEqual(money(rules.minimum))
    : l10n.repaymentSelectAmountMinimumAmountAllowed(money(rules.minimum));

/** What happens to whoever pays less than is due. */
export function lessThanDueText(l10n: Texts, contract: RepaymentContract): string {
  // Loans have to leave here, since the product below is read from relContract.
  if (contract.contractType === 'cel') return l10n.repaymentSelectAmountDueAmountValidationMes;
  return accountProduct(contract.relContract) === 'bnpl'
    ? l10n.repaymentSelectAmountRelBnplMinimumAmountValidationMes
    : l10n.repaymentSelectAmountRelMinimumAmountValidationMes;
}
