import { applicants } from './applicants.ts';
import { blockedCard } from './blockedCard.ts';
import { bnplAccounts } from './bnplAccounts.ts';
import type { Customer } from './Customer.ts';
import { cardAccounts } from './cardAccounts.ts';
import { cardHolder } from './cardHolder.ts';
import { accountOwner, statementReader } from './checkedAccounts.ts';
import { emiAccounts } from './emiAccounts.ts';
import { everything } from './everything.ts';
import { finished } from './finished.ts';
import { indian } from './indian.ts';
import { insider } from './insider.ts';
import { loanStates } from './loanStates.ts';
import { lumarAccounts } from './lumarAccounts.ts';
import { manyLoans } from './manyLoans.ts';
import { oneLoan } from './oneLoan.ts';
import { overdue } from './overdue.ts';
import { portrayed } from './portrayed.ts';
import { registered } from './registered.ts';
import { smallDebts } from './smallDebts.ts';
import { troubled } from './troubled.ts';
import { twoContracts } from './twoContracts.ts';
import { unasked } from './unasked.ts';
import { unsigned } from './unsigned.ts';
import { vastroAccounts } from './vastroAccounts.ts';
import { wellInformed } from './wellInformed.ts';

/** Everyone who can sign in after a reset. */
export const customers: readonly Customer[] = [
  everything,
  oneLoan,
  overdue,
  loanStates,
  blockedCard,
  cardHolder,
  cardAccounts,
  bnplAccounts,
  vastroAccounts,
  troubled,
  finished,
  smallDebts,
  registered,
  portrayed,
  ...applicants,
  statementReader,
  accountOwner,
  unasked,
  unsigned,
  twoContracts,
  manyLoans,
  wellInformed,
  insider,
  indian,
  lumarAccounts,
  emiAccounts,
];
