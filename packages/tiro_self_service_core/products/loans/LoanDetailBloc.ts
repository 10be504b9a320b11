/*
 * Loads one loan, puts its instalments newest first and works out which gift payment notices the
 * customer still has to see. Events come in through `handlers`, which read the services and
 * publish each change as a new state. A notice depends on a feature flag, on the loan's banner and
 * on whether it was marked as seen for this contract. Closing one updates the state and stores the
 * mark, so a later bloc starts from it.
 */
import { Bloc, type CaseOf, copyWith, type Handlers, record, union } from 'sarvo_bloc';
import { epochMilliseconds, type IFeatureFlagRepository } from 'sarvo_shared_core';
import type { ContractInfoType, LoanDetail, LoanInstallmentDetail } from 'tiro_domain';
import type { IContractInfoStorage } from './IContractInfoStorage.ts';
import type { ILoanDetailRepository } from './ILoanDetailRepository.ts';

export const LoanDetailEvent = union('LoanDetailEvent', {
  loadLoanData: () => ({}),
  setGiftPaymentOverlayDone: () => ({}),
  setGiftPaymentBrokenBannerDone: () => ({}),
});
export type LoanDetailEvent = CaseOf<typeof LoanDetailEvent>;

export interface LoanDetailState {
  readonly loading: boolean;
  /** Of the last load. What was loaded before stays. */
  readonly error: boolean;
  readonly data: LoanDetail | undefined;
  /** The customer has not been told yet of the free instalment that they may earn. */
  readonly showGiftPaymentOverlay: boolean;
  /**
   * False also where nothing was lost or the flag is off, so on its own it doesn't mean that there
   * is a banner to show.
   */
  readonly giftPaymentBrokenBannerClosed: boolean;
}

interface LoanServices {
  readonly loans: ILoanDetailRepository;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly seen: IContractInfoStorage;
  readonly contractNumber: string;
}

/** One instalment loan, for each screen that shows it. */
export class LoanDetailBloc extends Bloc<LoanDetailEvent, LoanDetailState> {
  readonly #services: LoanServices;
  /**
   * A load that is asked for while another is running is not started, so two replies can't
   * overtake each other.
   */
  protected override readonly onceAtATime = ['loadLoanData'] as const;

  constructor(services: LoanServices) {
    // Starts as loading although nothing is requested until `loadLoanData` is added, so a screen
    // needn't handle a state that is neither loading nor loaded.
    super(
      record('LoanDetailState', {
        loading: true,
        error: false,
        data: undefined,
        showGiftPaymentOverlay: false,
        giftPaymentBrokenBannerClosed: false,
      }),
    );
    this.#services = services;
  }

  protected readonly handlers: Handlers<LoanDetailEvent> = {
    loadLoanData: async () => {
      // Clears the last error but leaves `data` alone, so a reload can go on showing the loan.
      this.#change({ loading: true, error: false });
      const { loans, flags, contractNumber } = this.#services;
      const reply = await loans.getLoanDetail(
        contractNumber,
        flags.isEnabledCached('us_53065_payment_split'),
      );
      if (reply.isErr()) {
        this.#change({ loading: false, error: true });
        return;
      }
      const loan = copyWithNewestFirst(reply.value);
      // The marks are read before the state changes, so the loan and its notices appear together
      // and no notice flashes up that was already seen.
      this.#change({ loading: false, data: loan, ...(await this.#giftPayment(loan)) });
    },
    setGiftPaymentOverlayDone: async () => {
      // The overlay goes at once, without waiting for storage.
      this.#change({ showGiftPaymentOverlay: false });
      await this.#setSeen('loanGiftPaymentOverlay');
    },
    setGiftPaymentBrokenBannerDone: async () => {
      this.#change({ giftPaymentBrokenBannerClosed: true });
      await this.#setSeen('loanGiftPaymentBrokenBanner');
    },
  };

  async #giftPayment({ giftPaymentBanner }: LoanDetail) {
    const { flags, seen, contractNumber } = this.#services;
    const isOn = flags.isEnabledCached('us_55993_gift_payment');
    const isSeen = (type: ContractInfoType) => seen.canSkipInfo(type, contractNumber);
    // The conditions run from left to right, so storage is asked only if the flag is on and the
    // banner fits. The banner has one value at a time, so at most one of the two can be true.
    return {
      showGiftPaymentOverlay:
        isOn && giftPaymentBanner === 'waitingForFulfillment' && !(await isSeen('loanGiftPaymentOverlay')),
      giftPaymentBrokenBannerClosed:
        isOn && giftPaymentBanner === 'conditionsBroken' && (await isSeen('loanGiftPaymentBrokenBanner')),
    };
  }

  #setSeen(type: ContractInfoType): Promise<void> {
    const { seen, contractNumber } = this.#services;
    return seen.setSkipShowInfo(type, contractNumber);
  }

  #change(changes: Partial<LoanDetailState>): void {
    this.emit(copyWith(this.state, changes));
  }
}

function copyWithNewestFirst(loan: LoanDetail): LoanDetail {
  // An instalment without a date counts as the oldest and ends up last.
  const time = ({ date }: LoanInstallmentDetail) =>
    date ? epochMilliseconds(date) : Number.NEGATIVE_INFINITY;
  // `toSorted` returns a new array and leaves the repository's loan as it was. A loan without
  // instalments stays without them.
  return { ...loan, installments: loan.installments?.toSorted((a, b) => time(b) - time(a)) };
}
