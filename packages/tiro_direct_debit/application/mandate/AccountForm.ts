import { Cubit, onlyLatest, record } from 'sarvo_bloc';
import { takesMandates } from '../../domain/mandate/authModes.ts';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import type { bankIfscRepository, DirectoryEntry } from '../../finder.ts';

type Bank = Pick<DirectoryEntry, 'code' | 'name'>;
type Branch = MandateAccount['branch'];

export interface AccountFormState {
  readonly bank: Bank | undefined;
  readonly holderName: string;
  readonly accountNumber: string;
  readonly repeatedNumber: string;
  readonly ifsc: string;
  /** The one of the code that stands there, and of no other. */
  readonly branch: Branch | undefined;
  readonly isLookingUp: boolean;
  readonly problem: 'unknownCode' | 'otherBank' | 'noMandates' | undefined;
}

const nobody = { holderName: '', accountNumber: '', repeatedNumber: '', ifsc: '' };
const noBranch = { branch: undefined, isLookingUp: false, problem: undefined };

const ifscLength = 11;

/** Which account it is, or nothing while something is missing or wrong. */
export function accountOf(state: AccountFormState): MandateAccount | undefined {
  const { bank, accountNumber, branch } = state;
  const holderName = state.holderName.trim();
  const isComplete = bank && holderName && accountNumber && accountNumber === state.repeatedNumber;
  return isComplete && branch ? { holderName, accountNumber, branch } : undefined;
}

/** The customer enters the account that instalments are collected from. */
export class AccountForm extends Cubit<AccountFormState> {
  readonly #banks: Pick<ReturnType<typeof bankIfscRepository>, 'getIfscDetails'>;
  readonly #begin = onlyLatest();

  constructor(
    banks: Pick<ReturnType<typeof bankIfscRepository>, 'getIfscDetails'>,
    account?: MandateAccount,
  ) {
    const { bankCode: code, bankName: name } = account?.branch ?? {};
    super(
      record('AccountFormState', {
        bank: code && name ? { code, name } : undefined,
        holderName: account?.holderName ?? '',
        accountNumber: account?.accountNumber ?? '',
        repeatedNumber: account?.accountNumber ?? '',
        ifsc: account?.branch.ifsc ?? '',
        ...noBranch,
        branch: account?.branch,
      }),
    );
    this.#banks = banks;
  }

  /** An account at another bank is another account. */
  chooseBank(bank: Bank): void {
    if (bank.code === this.state.bank?.code) return;
    this.#begin();
    this.patch({ ...nobody, ...noBranch, bank });
  }

  enter(entries: Partial<Pick<AccountFormState, 'holderName' | 'accountNumber' | 'repeatedNumber'>>): void {
    this.patch(entries);
  }

  /** What was found for the code before counts no more. */
  async enterIfsc(ifsc: string): Promise<void> {
    if (ifsc === this.state.ifsc) return;
    const isLatest = this.#begin();
    this.patch({ ...noBranch, ifsc });
    if (ifsc.length !== ifscLength) return;
    this.patch({ isLookingUp: true });
    const found = await this.#banks.getIfscDetails(ifsc);
    if (!isLatest()) return;
    found.match(
      (branch) => this.#take(branch),
      () => this.patch({ ...noBranch, problem: 'unknownCode' }),
    );
  }

  chooseBranch(branch: Branch): void {
    this.#begin();
    this.patch({ ifsc: branch.ifsc });
    this.#take(branch);
  }

  #take(branch: Branch): void {
    const { bank } = this.state;
    if (bank?.code !== branch.bankCode) this.patch({ ...noBranch, problem: 'otherBank' });
    else if (!takesMandates(branch)) this.patch({ ...noBranch, problem: 'noMandates' });
    else this.patch({ ...noBranch, branch });
  }
}
