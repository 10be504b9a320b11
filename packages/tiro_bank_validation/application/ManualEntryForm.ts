import { record } from 'sarvo_bloc';
import { type BranchEntry, BranchForm, type bankIfscRepository, noBranch } from 'tiro_direct_debit/finder';
import type { CheckedAccount } from '../domain/AccountCheck.ts';

export interface ManualEntryState extends BranchEntry {
  readonly holderName: string;
  readonly accountNumber: string;
}

/** Names in Latin letters. An abbreviation can't come last. */
export function isHolderName(text: string): boolean {
  const pieces = text.trim().split(/\s+/);
  return pieces.every((piece) => /^(?:[a-z][.'-]?)+$/i.test(piece)) && !pieces.at(-1)?.includes('.');
}

export const isAccountNumber = (text: string): boolean => /^\d{10,20}$/.test(text);

/** What the customer says it is, once all of it can be right. */
export function accountOf({
  holderName,
  accountNumber,
  branch,
}: ManualEntryState): CheckedAccount | undefined {
  const { bankCode, bankName, syncCode: bankBranchSyncCode } = branch ?? {};
  if (!bankCode || !bankName || !isHolderName(holderName) || !isAccountNumber(accountNumber))
    return undefined;
  return { bank: { bankCode, bankName, bankBranchSyncCode }, accountNumber, holderName: holderName.trim() };
}

/** The customer enters the account that a loan is paid out to. */
export class ManualEntryForm extends BranchForm<ManualEntryState> {
  constructor(banks: Pick<ReturnType<typeof bankIfscRepository>, 'getIfscDetails'>) {
    super(banks, record('ManualEntryState', { holderName: '', accountNumber: '', ...noBranch }));
  }

  enter(entries: Partial<Pick<ManualEntryState, 'holderName' | 'accountNumber'>>): void {
    this.patch(entries);
  }
}
