/*
 * Reduces the two kinds of contract to one set of facts that a card can show. Loans bring their
 * own name and picture, with general ones to fall back on; accounts take both from their product.
 * The number of days in dpd decides whether a contract is overdue, and for accounts also what
 * stands in place of the date.
 */
import type { Decimal } from 'decimal.js';
import { type DateTime, mediumDate } from 'sarvo_shared_core';
import type { RepaymentContract } from 'tiro_domain';
import { accountProduct } from '../../domain/contracts/accountProduct.ts';
import type { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { contractPicture } from '../pictures.ts';

interface ContractLook {
  readonly title: string;
  /** An address, or the path of a picture of this package. */
  readonly picture: string;
  /**
   * Without a date it is empty for a loan and '-' for an account.
   */
  readonly dueText: string;
  readonly isOverdue: boolean;
  readonly amount: Decimal | undefined;
}

/**
 * Names of texts, not the texts themselves, so that they are looked up in the language at hand. A
 * new product needs an entry here.
 */
const accountTitles = {
  bnpl: 'repaymentProductBnpl',
  vastro: 'repaymentProductVastro',
  payLater: 'repaymentProductPayLater',
  creditCard: 'repaymentProductCreditCard',
} as const;

/** What customers recognise a contract by. */
export function describeContract(contract: RepaymentContract, l10n: typeof L10nTiroRepayment): ContractLook {
  if (contract.contractType === 'cel') {
    const { loanType, productName, productImageUrl, dueDate, dueAmount, dpd = 0 } = contract.loanContract;
    // A missing loanType counts as goods. The fallbacks below use ||, so an empty name or picture
    // address is replaced just like a missing one.
    const isCash = loanType?.toLowerCase() === 'cash';
    return {
      title: productName || (isCash ? l10n.repaymentPersonalLoan : l10n.repaymentConsumerLoan),
      picture: productImageUrl || contractPicture(isCash ? 'cash' : 'goods'),
      dueText: dateText(dueDate),
      isOverdue: dpd > 0,
      amount: dueAmount,
    };
  }
  const { dueDate, dpd = 0, minimumDueAmount } = contract.relContract;
  const product = accountProduct(contract.relContract);
  // With dpd at 3 the card says to repay now, even if a date is known. With dpd at 0 or missing it
  // shows the date.
  return {
    title: l10n[accountTitles[product]],
    picture: contractPicture(product),
    isOverdue: dpd > 0,
    dueText: dpd > 0 ? l10n.repaymentRepayNow : dateText(dueDate) || '-',
    amount: minimumDueAmount,
  };
}

/** As home calls the number by which customers know a contract. */
export const numberName = ({ contractType }: RepaymentContract, l10n: typeof L10nTiroRepayment): string =>
  contractType === 'cel' ? l10n.repaymentContractNo : l10n.accountNo;

/**
 * Gives an empty string and not undefined, which lets a caller put its own sign after ||.
 */
const dateText = (date: DateTime | undefined) => (date ? mediumDate(date) : '');
