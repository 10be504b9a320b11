/*
 * Finds the first amount that differs between the contract the customer saw and the current one,
 * and makes a copy of a contract that owes nothing. Both sides go through amountRulesOf, so
 * amounts are matched by option type, with a loan's whole debt added last.
 */
import { Decimal } from 'decimal.js';
import type { RepaymentContract } from 'tiro_domain';
import { amountRulesOf } from './amountRules.ts';

interface DebtChange {
  readonly before: Decimal;
  readonly now: Decimal;
}

const debtsOf = (contract: RepaymentContract) => {
  const { options, maximum } = amountRulesOf(contract);
  return new Map([...options.map(({ type, amount }) => [type, amount] as const), ['all', maximum]]);
};

/** The first of a contract's amounts that is another than the customer has seen. */
export function debtChange(seen: RepaymentContract, current: RepaymentContract): DebtChange | undefined {
  const debts = debtsOf(current);
  for (const [type, before] of debtsOf(seen)) {
    const now = debts.get(type);
    // A Decimal is an object, so zero counts as present: 500 before and 0 now is a change.
    // Undefined amounts, such as that of 'customAmount', are skipped.
    if (before && now && !before.eq(now)) return { before, now };
  }
  return undefined;
}

const nothing = new Decimal(0);

/** What the lender no longer lists is paid. */
export const withoutDebt = (contract: RepaymentContract): RepaymentContract =>
  contract.contractType === 'cel'
    ? {
        contractType: 'cel',
        loanContract: { ...contract.loanContract, dueAmount: nothing, totalOutstandingDebt: nothing },
      }
    : {
        contractType: 'rel',
        relContract: { ...contract.relContract, minimumDueAmount: nothing, totalAmountDue: nothing },
      };
