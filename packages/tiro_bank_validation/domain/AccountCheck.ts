import type { ScreenArguments } from 'sarvo_core';
import type { BankInfoModel } from './Bank.ts';

/** Whose money goes to the account. */
export interface AccountCheck extends ScreenArguments {
  readonly applicationCode: string;
  /** Of the loan that is paid out. */
  readonly contractCode: string;
}

/** An account of the customer that the lender pays out to. */
export interface CheckedAccount {
  readonly bank: BankInfoModel;
  readonly accountNumber: string;
  readonly holderName: string;
}

/** One that the lender knows of. */
export interface KnownAccount extends CheckedAccount {
  readonly branchName: string | undefined;
}
