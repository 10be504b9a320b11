import { Cubit, onlyLatest } from 'sarvo_bloc';
import type { BankDetailsModel } from '../../domain/finder/BankDetailsModel.ts';
import type { bankIfscRepository } from '../../infrastructure/finder/bankIfscRepository.ts';

export interface BranchEntry {
  readonly ifsc: string;
  /** The one of the code that stands there, and of no other. */
  readonly branch: BankDetailsModel | undefined;
  readonly isLookingUp: boolean;
  readonly problem: 'unknownCode' | 'otherBank' | 'noMandates' | undefined;
}

export const noBranch = { ifsc: '', branch: undefined, isLookingUp: false, problem: undefined } as const;

export const ifscLength = 11;

type Banks = Pick<ReturnType<typeof bankIfscRepository>, 'getIfscDetails'>;

/** A form for a bank account, whose branch has a code that the customer types or finds. */
export abstract class BranchForm<S extends BranchEntry> extends Cubit<S> {
  readonly #banks: Banks;
  /** Whoever looks for another branch no longer wants the one before. */
  protected readonly begin = onlyLatest();

  constructor(banks: Banks, initial: S) {
    super(initial);
    this.#banks = banks;
  }

  /** What was found for the code before counts no more. */
  async enterIfsc(ifsc: string): Promise<void> {
    if (ifsc === this.state.ifsc) return;
    const isLatest = this.begin();
    const isLookingUp = ifsc.length === ifscLength;
    this.#set({ ...noBranch, ifsc, isLookingUp });
    if (!isLookingUp) return;
    const found = await this.#banks.getIfscDetails(ifsc);
    if (!isLatest()) return;
    found.match(
      (branch) => this.#take(ifsc, branch),
      () => this.#set({ ...noBranch, ifsc, problem: 'unknownCode' }),
    );
  }

  chooseBranch(branch: BankDetailsModel): void {
    this.begin();
    this.#take(branch.ifsc, branch);
  }

  /** Why the account can't be there. */
  protected problemWith(_branch: BankDetailsModel): BranchEntry['problem'] {
    return undefined;
  }

  #take(ifsc: string, branch: BankDetailsModel): void {
    const problem = this.problemWith(branch);
    this.#set({ ...noBranch, ifsc, ...(problem ? { problem } : { branch }) });
  }

  #set(entry: BranchEntry): void {
    this.patch(entry as Partial<S & object>);
  }
}
