/*
 * Adds bank, holder and account number to the branch form and decides when they make up an
 * account. Each change goes into the state, from which the account is derived, so it vanishes as
 * soon as one part no longer fits. The branch lookup itself stays in the base class, which asks
 * this one whether a branch is acceptable.
 */
import { record } from 'sarvo_bloc';
import { takesMandates } from '../../domain/mandate/authModes.ts';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import type { bankIfscRepository, DirectoryEntry } from '../../finder.ts';
import { type BranchEntry, BranchForm, noBranch } from '../finder/BranchForm.ts';

type Bank = Pick<DirectoryEntry, 'code' | 'name'>;

export interface AccountFormState extends BranchEntry {
  readonly bank: Bank | undefined;
  readonly holderName: string;
  readonly accountNumber: string;
  readonly repeatedNumber: string;
}

/**
 * Blank values for all that belongs to the holder, used when the bank changes.
 */
const nobody = { holderName: '', accountNumber: '', repeatedNumber: '' };

/** Which account it is, or nothing while something is missing or wrong. */
export function accountOf(state: AccountFormState): MandateAccount | undefined {
  const { bank, accountNumber, branch } = state;
  const holderName = state.holderName.trim();
  // A name of blanks alone is empty after trimming and doesn't count. Number 502 repeated as 501
  // is incomplete too.
  const isComplete = bank && holderName && accountNumber && accountNumber === state.repeatedNumber;
  return isComplete && branch ? { holderName, accountNumber, branch } : undefined;
}

/** The customer enters the account that instalments are collected from. */
export class AccountForm extends BranchForm<AccountFormState> {
  constructor(
    banks: Pick<ReturnType<typeof bankIfscRepository>, 'getIfscDetails'>,
    account?: MandateAccount,
  ) {
    // A known account fills both number fields, so it counts as complete without being typed
    // again. Its code and branch must come after the blank branch values, which would otherwise
    // overwrite them.
    const { bankCode: code, bankName: name } = account?.branch ?? {};
    super(
      banks,
      record('AccountFormState', {
        bank: code && name ? { code, name } : undefined,
        holderName: account?.holderName ?? '',
        accountNumber: account?.accountNumber ?? '',
        repeatedNumber: account?.accountNumber ?? '',
        ...noBranch,
        ifsc: account?.branch.ifsc ?? '',
        branch: account?.branch,
      }),
    );
  }

  /** An account at another bank is another account. */
  chooseBank(bank: Bank): void {
    if (bank.code === this.state.bank?.code) return;
    // Makes a pending lookup outdated; its late answer would otherwise put a code of the former
    // bank into the emptied form.
    this.begin();
    this.patch({ ...nobody, ...noBranch, bank });
  }

  enter(entries: Partial<Pick<AccountFormState, 'holderName' | 'accountNumber' | 'repeatedNumber'>>): void {
    this.patch(entries);
  }

  protected override problemWith(branch: MandateAccount['branch']): BranchEntry['problem'] {
    // The bank is checked first, so a foreign branch is reported as such even if it takes no
    // mandates. With no bank chosen, any branch with a code counts as another bank's.
    if (branch.bankCode !== this.state.bank?.code) return 'otherBank';
    return takesMandates(branch) ? undefined : 'noMandates';
  }
}
