/*
 * Turns a contract of either kind into the name, picture, amount and dates that lists and cards
 * show. contractFacts branches on contractType and reads the matching part of the contract;
 * datesOf words the due date for both kinds, unless a fixed text takes its place.
 */
import { Decimal } from 'decimal.js';
import { type DateTime, mediumDate, shortDate, toLocal } from 'sarvo_shared_core';
import type { Motif } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import type { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** What lists and cards say of a contract, whatever its kind. */
export interface ContractFacts {
  readonly name: string;
  readonly motif: Motif;
  /** A photograph of what the loan was taken for. */
  readonly imageUrl?: string | undefined;
  /**
   * Zero where the contract names no amount.
   */
  readonly dueAmount: Decimal;
  /** A date, or that it is past. */
  readonly due: string;
  /** The same for a card that stands alone: "Pay before 13/01". */
  readonly payBefore: string;
  readonly isOverdue: boolean;
}

export function contractFacts(contract: RepaymentContract, l10n: typeof L10nTiroRepayment): ContractFacts {
  if (contract.contractType === 'cel') {
    // A missing dpd counts as 0 here. For the other kind the two differ, so no default is set
    // there.
    const { productName, productImageUrl, loanType, dueAmount, dueDate, dpd = 0 } = contract.loanContract;
    // Case doesn't matter: 'CASH' counts as well. A missing loanType counts as a consumer loan.
    const isCash = loanType?.toLowerCase() === 'cash';
    return {
      name: productName || (isCash ? l10n.repaymentPersonalLoan : l10n.repaymentConsumerLoan),
      motif: isCash ? 'cash' : 'television',
      imageUrl: productImageUrl || undefined,
      dueAmount: dueAmount ?? new Decimal(0),
      ...datesOf(dueDate, l10n),
      isOverdue: dpd > 0,
    };
  }
  const { kubProductType, minimumDueAmount, dueDate, dpd } = contract.relContract;
  const isBnpl = kubProductType === 'BNPL';
  const isOverdue = dpd !== undefined && dpd > 0;
  // A dpd of 5 gives the repay-now text, and 0 without a date gives '-'. A dpd of 0 with a date,
  // or none at all, gives false, and datesOf fills both fields.
  const instead = isOverdue ? l10n.repaymentRepayNow : dpd === 0 && !dueDate && '-';
  return {
    name: isBnpl ? l10n.repaymentProductBnpl : l10n.repaymentProductCreditCard,
    motif: isBnpl ? 'bag' : 'card',
    dueAmount: minimumDueAmount ?? new Decimal(0),
    ...(instead ? { due: instead, payBefore: instead } : datesOf(dueDate, l10n)),
    isOverdue,
  };
}

/**
 * Without a date both texts are empty strings, so they can be drawn without a check.
 */
function datesOf(dueDate: DateTime | undefined, { repaymentPayBefore }: typeof L10nTiroRepayment) {
  const date = dueDate && toLocal(dueDate);
  return {
    due: date ? mediumDate(date) : '',
    payBefore: date ? `${repaymentPayBefore} ${shortDate(date)}` : '',
  };
}
