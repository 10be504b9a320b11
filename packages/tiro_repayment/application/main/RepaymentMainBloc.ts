/*
 * Holds the customer's choices for one repayment and keeps them in step with contracts that are
 * loaded again and again. Events either change a choice at once or start a load; a load asks who
 * the user is, gets the contracts, and picks one of them in the same patch that stores the list.
 * Picking a contract by hand goes through the same rules as picking one after a load. The state is
 * turned into something payable by orderOf, which gives nothing until the parts fit together.
 */
import type { Decimal } from 'decimal.js';
import { err, ok, type Result } from 'neverthrow';
import type { IIdentityRepository } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, onlyLatest, record, union } from 'sarvo_bloc';
import { type CurrentUser, isInsider } from 'sarvo_shared_core';
import type { RepaymentContract } from 'tiro_domain';
import {
  amountOf,
  amountRulesOf,
  canBeChosen,
  canBePaid,
  paidBy,
  type RepaymentAmountOptionType,
} from '../../domain/amounts/amountRules.ts';
import { isSameContract } from '../../domain/contracts/contractNumberOf.ts';
import { isPayable } from '../../domain/contracts/isPayable.ts';
import { banks } from '../../domain/methods/banks.ts';
import type { RepaymentBank } from '../../domain/methods/RepaymentBank.ts';
import type { RepaymentPaymentMethod } from '../../domain/methods/RepaymentPaymentMethod.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { RepaymentVoucher } from '../../domain/vouchers/RepaymentVoucher.ts';
import type { RepaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import type { RepaymentStorage } from '../../infrastructure/repaymentStorage.ts';

/**
 * Contract, option and amount belong together: the amount is worked out from the other two, or
 * from what was typed for that contract.
 */
export interface RepaymentMainState {
  readonly isLoading: boolean;
  /** The contracts could not be had. Those from before stay. */
  readonly isError: boolean;
  readonly contracts: readonly RepaymentContract[];
  /** There is nothing that this customer could pay for. */
  readonly isShowNoLoan: boolean;
  readonly selectedContract: RepaymentContract | undefined;
  /** The customer's contract can't be paid for any more; `next` can, if there is one. */
  readonly contractGone: { readonly next: RepaymentContract | undefined } | undefined;
  readonly selectedAmountOption: RepaymentAmountOptionType | undefined;
  readonly selectedAmount: Decimal | undefined;
  readonly selectedPaymentMethod: RepaymentPaymentMethod | undefined;
  readonly selectedBank: RepaymentBank | undefined;
  readonly selectedVoucher: RepaymentVoucher | undefined;
}

export const RepaymentMainEvent = union('RepaymentMainEvent', {
  initialize: () => ({}),
  fetchContracts: () => ({}),
  /** Money has come in: what is due may be another amount. */
  balanceChanged: () => ({}),
  /** Somebody may have paid while the customer was away. They go on where that can't be found out. */
  comeBack: () => ({}),
  updateContract: (contract: RepaymentContract) => ({ contract }),
  selectAmountOption: (option: RepaymentAmountOptionType) => ({ option }),
  setAmount: (typed: Decimal | undefined) => ({ typed }),
  setPaymentMethod: (paymentMethod: RepaymentPaymentMethod, bank?: RepaymentBank) => ({
    paymentMethod,
    bank,
  }),
  savePaymentMethod: (paymentMethod: RepaymentPaymentMethod, bank?: RepaymentBank) => ({
    paymentMethod,
    bank,
  }),
  /** None gives the voucher back. */
  selectVoucher: (voucher: RepaymentVoucher | undefined) => ({ voucher }),
});
export type RepaymentMainEvent = CaseOf<typeof RepaymentMainEvent>;

interface MainServices {
  readonly repository: Pick<RepaymentRepository, 'getContracts'>;
  readonly storage: Pick<
    RepaymentStorage,
    | 'getPreviousMobileBankingAppShortName'
    | 'getPreviousPaymentMethod'
    | 'setPreviousMobileBankingAppShortName'
    | 'setPreviousPaymentMethod'
  >;
  readonly identity: Pick<IIdentityRepository, 'currentUser' | 'userCuid'>;
  /**
   * Limits which remembered method is selected again at the start.
   */
  readonly paymentMethods: readonly RepaymentPaymentMethod[];
  /** The contract that the customer came to pay for. */
  readonly wanted?: RepaymentContract | undefined;
}

/** The single screen of repayment: contract, amount, method and voucher. */
export class RepaymentMainBloc extends Bloc<RepaymentMainEvent, RepaymentMainState> {
  readonly #services: MainServices;
  /**
   * Handlers may overlap, so two loads can be under way at once. This tells a load whether a newer
   * one has begun since.
   */
  readonly #beginLoading = onlyLatest();
  /** The customer's own amount, also while they look at others. */
  #typed: Decimal | undefined;

  constructor(services: MainServices) {
    super(
      record('RepaymentMainState', {
        isLoading: true,
        isError: false,
        contracts: [],
        isShowNoLoan: false,
        selectedContract: undefined,
        contractGone: undefined,
        selectedAmountOption: undefined,
        selectedAmount: undefined,
        selectedPaymentMethod: undefined,
        selectedBank: undefined,
        selectedVoucher: undefined,
      }),
    );
    this.#services = services;
  }

  get paymentMethods(): readonly RepaymentPaymentMethod[] {
    return this.#services.paymentMethods;
  }

  /** The customer goes on while contracts load anew. */
  protected override readonly isConcurrent = true;

  protected readonly handlers: Handlers<RepaymentMainEvent> = {
    // The remembered method is put in place before contracts load, so an order can exist as soon
    // as one is chosen.
    initialize: async () => {
      const { storage, paymentMethods } = this.#services;
      const method = await storage.getPreviousPaymentMethod();
      const shortName = await storage.getPreviousMobileBankingAppShortName();
      // A method remembered from last time may not be offered now; then nothing is preselected.
      if (method && paymentMethods.includes(method)) {
        // An unknown or missing short name gives no bank. With mobileBanking remembered, orderOf
        // then waits until one is chosen.
        const selectedBank = banks.find((bank) => bank.shortName === shortName);
        this.patch({ selectedPaymentMethod: method, selectedBank });
      }
      await this.#load();
    },

    fetchContracts: () => {
      this.patch({ isLoading: true, isError: false });
      return this.#load();
    },

    balanceChanged: () => this.#load(),

    // Quiet only if a contract is selected. With nothing to go on with, a failure has to show as
    // an error.
    comeBack: () => this.#load(this.state.selectedContract !== undefined),

    updateContract: ({ contract }) => this.patch(this.#choose(contract)),

    selectAmountOption: ({ option }) => {
      const { selectedContract } = this.state;
      if (!selectedContract) return;
      const isOwn = option === 'customAmount';
      // The typed amount is brought back for customAmount, and is undefined if none was typed. The
      // other options are worked out from the contract as it was last loaded.
      const selectedAmount = isOwn ? this.#typed : amountOf(amountRulesOf(selectedContract), option);
      this.patch({ selectedAmountOption: option, selectedAmount });
    },

    setAmount: ({ typed }) => {
      const { selectedContract } = this.state;
      if (!selectedContract) return;
      // A Decimal is an object and so truthy even at zero: only undefined skips paidBy. What is
      // kept is the result of paidBy, not the raw input.
      this.#typed = typed && paidBy(amountRulesOf(selectedContract), typed);
      // The option is left as it is, so customAmount has to be selected before an amount is set.
      this.patch({ selectedAmount: this.#typed });
    },

    setPaymentMethod: ({ paymentMethod, bank }) =>
      this.patch({ selectedPaymentMethod: paymentMethod, selectedBank: bank }),

    // Writes to storage and leaves the state alone; initialize reads both values back another
    // time.
    savePaymentMethod: async ({ paymentMethod, bank }) => {
      const { storage } = this.#services;
      await storage.setPreviousPaymentMethod(paymentMethod);
      await storage.setPreviousMobileBankingAppShortName(bank?.shortName);
    },

    selectVoucher: ({ voucher }) => this.patch({ selectedVoucher: voucher }),
  };

  async #load(isQuiet = false): Promise<void> {
    // Has to be taken before the first await, so that loads are ranked by when they began and not
    // by when their replies come.
    const isLatest = this.#beginLoading();
    const reply = await this.#getContracts();
    // If a second load began meanwhile, this reply is dropped whole, even if it arrives last, and
    // isLoading is left to the newer load.
    if (!isLatest()) return;
    // A failure becomes undefined, and spreading that below adds nothing: contracts and choices
    // stay as they were.
    const contracts = reply.unwrapOr(undefined);
    // A success clears isError and a normal failure sets it. A quiet failure keeps what was there:
    // false stays false, and an error already shown stays.
    this.patch({
      isLoading: false,
      isError: reply.isErr() && (!isQuiet || this.state.isError),
      ...(contracts && { contracts, ...this.#chooseAmong(contracts) }),
    });
  }

  async #getContracts(): Promise<Result<readonly RepaymentContract[], unknown>> {
    const { identity, repository } = this.#services;
    const user = await identity.currentUser();
    if (user.isErr()) return err(user.error);
    // A user who may not repay gets an empty list and not an error, so the repository isn't asked
    // and the customer isn't told to try again.
    return mayRepay(user.value, await identity.userCuid()) ? repository.getContracts() : ok([]);
  }

  #chooseAmong(contracts: readonly RepaymentContract[]): Partial<RepaymentMainState> {
    const { selectedContract } = this.state;
    // The current selection comes before the contract the customer came for, so a reload doesn't
    // undo a later choice.
    const wanted = selectedContract ?? this.#services.wanted;
    const payable = contracts.filter(isPayable);
    const [next] = payable;
    // The first payable contract is taken only if none was wanted. With '1' wanted at debt 0 and
    // '2' owing 80,000, nothing is chosen and '2' becomes next.
    const chosen = wanted ? payable.find((contract) => isSameContract(wanted, contract)) : next;
    if (chosen) return this.#choose(chosen);
    // A wanted contract that was never selected counts as gone only if the list holds something.
    // With an empty list the customer is told there is no loan.
    const wasThere = selectedContract !== undefined || (wanted !== undefined && contracts.length > 0);
    return wasThere ? { contractGone: { next } } : { isShowNoLoan: true };
  }

  /** What the customer has chosen or typed for a contract stays, as long as it can be paid. */
  #choose(contract: RepaymentContract): Partial<RepaymentMainState> {
    const { selectedContract, selectedAmountOption: option } = this.state;
    const rules = amountRulesOf(contract);
    const isSame = isSameContract(selectedContract, contract);
    // The typed amount lives outside the state, so it has to be cleared here, or 70,000 typed for
    // one contract would come back under customAmount for the next.
    if (!isSame) this.#typed = undefined;
    // After a reload an option may no longer be possible for the same contract; then the
    // preselected one takes its place.
    const selectedAmountOption = isSame && option && canBeChosen(rules, option) ? option : rules.preselected;
    // The amount is computed anew even for the same contract and option, so a due amount that
    // falls from 300,000 to 200,000 is followed.
    return {
      selectedContract: contract,
      contractGone: undefined,
      selectedAmountOption,
      selectedAmount:
        selectedAmountOption === 'customAmount' ? this.#typed : amountOf(rules, selectedAmountOption),
    };
  }
}

function mayRepay(user: CurrentUser, cuid: string | undefined): boolean {
  const isKnown = user.accessLevel?.toLowerCase() === 'public' || isInsider(user);
  // A client needs no cuid. Others need one, and must also be an insider or have the access level
  // 'public' in any letter case.
  return user.signOnState === 'client' || (isKnown && !!cuid);
}

/** What would be paid now; nothing while a part of it is still to be chosen or the amount is too small or too large. */
export function orderOf(state: RepaymentMainState): PaymentOrder | undefined {
  const { selectedContract: contract, selectedAmountOption: option, selectedAmount: amount } = state;
  const { selectedPaymentMethod: method, selectedBank: bank } = state;
  // Stops at a missing amount but not at zero, since a Decimal of zero is truthy; the limits are
  // left to canBePaid.
  if (!contract || !method || !amount) return undefined;
  if (!canBePaid(amountRulesOf(contract), option, amount)) return undefined;
  // The bank is required for mobileBanking alone. For other methods it is passed on as it stands,
  // possibly undefined.
  return method === 'mobileBanking' && !bank ? undefined : { contract, amount, method, bank };
}
