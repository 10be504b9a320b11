import { Cubit, onlyLatest, record } from 'sarvo_bloc';
import {
  type BankInfoModel,
  type BankValidationRepository,
  type CheckedAccount,
  isNotKnown,
  type ValidatedAccount,
} from 'tiro_bank_validation/parts';
import type { DisbursementMethod, DisbursementType } from '../domain/disbursement/DisbursementMethod.ts';

/** What is verified by its number. */
export type AccountType = Extract<DisbursementType, 'bankAccount' | 'cardAccount'>;

export interface DisbursementState {
  readonly selectedType: DisbursementType | undefined;
  readonly bank: BankInfoModel | undefined;
  readonly accountNumber: string;
  readonly cardNumber: string;
  /** What the bank said of the number that stands there. */
  readonly account: ValidatedAccount | undefined;
  readonly isVerifying: boolean;
  readonly isError: boolean;
  /** The bank has no such account or card. */
  readonly isUnknown: boolean;
  readonly isNetworkError: boolean;
}

const unverified = {
  account: undefined,
  isVerifying: false,
  isError: false,
  isUnknown: false,
  isNetworkError: false,
};

export const isAccount = (type: DisbursementType | undefined): type is AccountType =>
  type === 'bankAccount' || type === 'cardAccount';

/** Money goes to no account that the bank has not named the holder of. */
export const canDisburse = ({ selectedType, account }: DisbursementState): boolean =>
  selectedType !== undefined && (!isAccount(selectedType) || account !== undefined);

export const canVerify = ({ selectedType, bank, isVerifying, ...numbers }: DisbursementState): boolean =>
  bank !== undefined &&
  !isVerifying &&
  /^\d+$/.test(selectedType === 'cardAccount' ? numbers.cardNumber : numbers.accountNumber);

/** The customer says where the money goes. */
export class DisbursementCubit extends Cubit<DisbursementState> {
  readonly #banks: Pick<BankValidationRepository, 'validateBankAccount' | 'validateCardAccount'>;
  readonly #contractCode: string;
  readonly #begin = onlyLatest();
  /** What was entered for the types that the customer doesn't look at now. */
  readonly #left = new Map<DisbursementType | undefined, Pick<DisbursementState, 'bank' | 'account'>>();

  /** What was entered in an earlier visit is there again, and has to be verified anew. Long checks count on. */
  constructor(
    banks: Pick<BankValidationRepository, 'validateBankAccount' | 'validateCardAccount'>,
    element: DisbursementMethod,
  ) {
    const { selectedType, bankName, bankCode, bankBranchSyncCode, accountNumber = '' } = element;
    const { accountHolderName: holderName, bankValidation } = element;
    super(
      record('DisbursementState', {
        selectedType,
        bank: bankName && bankCode ? { bankName, bankCode, bankBranchSyncCode } : undefined,
        accountNumber,
        cardNumber: '',
        ...unverified,
        account: bankValidation && holderName ? { holderName } : undefined,
      }),
    );
    this.#banks = banks;
    this.#contractCode = element.contractCode;
  }

  /** Not every bank that has accounts has cards. */
  chooseType(selectedType: DisbursementType): void {
    const { selectedType: before, bank, account } = this.state;
    if (selectedType === before) return;
    this.#left.set(before, { bank, account });
    this.#enter({ selectedType, bank: undefined, ...this.#left.get(selectedType) });
  }

  chooseBank(bank: BankInfoModel): void {
    this.#enter({ bank });
  }

  setNumber(type: AccountType, number: string): void {
    this.#enter(type === 'cardAccount' ? { cardNumber: number } : { accountNumber: number });
  }

  /** One that was checked on screens of its own. */
  takeChecked({ bank, accountNumber, holderName }: CheckedAccount): void {
    this.#enter({ bank, accountNumber, account: { holderName } });
  }

  async verify(): Promise<void> {
    if (!canVerify(this.state)) return;
    const isLatest = this.#begin();
    const { selectedType, bank, accountNumber, cardNumber } = this.state;
    this.patch({ ...unverified, isVerifying: true });
    const request = { contractCode: this.#contractCode, bankCode: bank?.bankCode ?? '' };
    const reply =
      selectedType === 'cardAccount'
        ? await this.#banks.validateCardAccount({ ...request, cardNumber })
        : await this.#banks.validateBankAccount({ ...request, accountNumber });
    if (!isLatest()) return;
    reply.match(
      (account) => this.patch({ ...unverified, account }),
      (failure) => {
        const isNetworkError = failure.case === 'networkIssue';
        const isUnknown = isNotKnown(failure);
        this.patch({ ...unverified, isNetworkError, isError: !isNetworkError, isUnknown });
      },
    );
  }

  /** What the bank says of other entries counts no more. */
  #enter(entries: Partial<DisbursementState>): void {
    this.#begin();
    this.patch({ ...unverified, ...entries });
  }
}
