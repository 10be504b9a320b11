/*
 * Holds what EMI and Lumar accounts share: the currency, the state of a contract and the summary
 * for home. The account files work out a Balance first, and indianSummary lays it out without
 * recalculating it.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core/DateTime';
import type { RevolvingContractOverviewDetailDto } from 'selfcareapi/contracts';
import type { EmiAccount, LumarAccount } from '../../customers/IndianAccounts.ts';
import type { Caller } from '../Caller.ts';
import { exactly, onDay } from '../values.ts';

type Account = EmiAccount | LumarAccount;

interface Balance {
  /**
   * Below zero when more was paid than owed.
   */
  readonly owed: Decimal;
  readonly due: Decimal;
  /** None where nothing is due. */
  readonly dueDate: DateTime | undefined;
  readonly available: Decimal;
  readonly isOverdue: boolean;
}

/**
 * Drawdowns in another currency are refused by comparing with this.
 */
export const rupees = 'INR';

/** How a contract stands. */
export const lifeOf = ({ status, isBlocked, isTerminated }: Account) => ({
  contractStatus: status ?? ('active' as const),
  isBlocked: isBlocked === true,
  isTerminated: isTerminated === true,
});

/** What home is told of it. */
export function indianSummary(
  { world }: Caller,
  contractType: 'emi' | 'lumar',
  account: Account,
  { owed, due, dueDate, available, isOverdue }: Balance,
): RevolvingContractOverviewDetailDto {
  // The days past due are dueIn with its sign turned: -3 becomes 3 days late, while a date still
  // ahead gives a negative number.
  return {
    ...lifeOf(account),
    accountNumber: account.accountNumber,
    accountStatus: account.status === 'finished' ? 'closed' : 'active',
    actualSpend: owed,
    available,
    contractType,
    currency: rupees,
    dueAmount: due,
    dueDate,
    isOverdue,
    repaymentData: { dueAmount: due, dueDate, isOverdue, repaymentEligible: true, dpd: -account.dueIn },
    signatureDate: onDay(world, 0, -17),
    creditLimit: exactly(account.limit),
  };
}
