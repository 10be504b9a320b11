import { Cubit, inTurn } from 'sarvo_bloc';
import { formatDate, now } from 'sarvo_shared_core';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { IRepaymentStorage } from '../../domain/IRepaymentStorage.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { IPaymentRepository } from '../../domain/payment/IPaymentRepository.ts';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import { type OnlineMethod, providers } from '../../domain/payment/providers.ts';
import type { BegunPayment, CreatedPayment } from '../../domain/payment/RepaymentTransaction.ts';
import type { PaymentOutcome, PaymentSettlement } from './PaymentSettlement.ts';

/** What the provider said, or nothing where it will say so by a link. */
export type HandOverEnd = PaymentAnswer | 'notOpened' | undefined;

interface PaymentServices {
  readonly repository: Pick<IPaymentRepository, 'createTransaction' | 'getTransactionResult'>;
  readonly storage: Pick<IRepaymentStorage, 'getTransactionResult' | 'setTransactionResult'>;
  readonly settlement: Pick<PaymentSettlement, 'settle'>;
  /** Time to read where one is being led. */
  readonly pause: () => Promise<unknown>;
  /** The payment before may have been made. Gives whether the customer says that it was not. */
  readonly askToPayAgain: () => Promise<boolean>;
  /** Opens the provider. */
  readonly handOver: (created: CreatedPayment) => Promise<HandOverEnd>;
  /** The app must not lock while the customer is in the provider's app. */
  readonly holdLockOpen: () => () => void;
  /** `notBegun`: nothing was paid, and it can be tried again. */
  readonly onEnd: (end: PaymentOutcome | 'notBegun', payment: BegunPayment | undefined) => void;
}

export type PaymentProgress = 'opening' | 'checking';
type End = PaymentOutcome | 'notBegun' | undefined;

/** Leads one order through its provider. While its state says that something is under way, taps change nothing. */
export class PaymentCubit extends Cubit<PaymentProgress | undefined> {
  readonly #services: PaymentServices;
  readonly #method: OnlineMethod;
  readonly #order: Pick<PaymentOrder, 'contract' | 'amount'>;
  #begun: BegunPayment | undefined;
  #isAway = false;
  #releaseLock = () => {};
  readonly #inTurn = inTurn();
  #paying: Promise<void> = Promise.resolve();
  /** While the provider is open. */
  #stopWaiting: (() => void) | undefined;

  constructor(
    method: OnlineMethod,
    order: Pick<PaymentOrder, 'contract' | 'amount'>,
    services: PaymentServices,
  ) {
    super(undefined);
    this.#method = method;
    this.#order = order;
    this.#services = services;
  }

  pay(): Promise<void> {
    if (!this.state) this.#paying = this.#run('opening', () => this.#begin());
    return this.#paying;
  }

  /** The customer is back in the app, perhaps without the provider's link. */
  async comeBack(): Promise<void> {
    const stopWaiting = this.#stopWaiting;
    if (stopWaiting) {
      // A provider's SDK answers soon after, or never.
      await this.#services.pause();
      stopWaiting();
      await this.#paying;
    }
    if (!this.#isAway) return;
    await this.#check({ says: 'left' });
    this.#releaseLock();
  }

  override close(): void {
    this.#releaseLock();
    super.close();
  }

  async #check(answer: PaymentAnswer): Promise<void> {
    const begun = this.#begun;
    if (!begun) return;
    await this.#inTurn(() => this.#run('checking', () => this.#services.settlement.settle(begun, answer)));
  }

  async #run(progress: PaymentProgress, work: () => Promise<End>): Promise<void> {
    if (this.state) return;
    this.emit(progress);
    const end = await work();
    this.emit(undefined);
    if (end && !this.isClosed) this.#services.onEnd(end, this.#begun);
  }

  /** Whoever has paid already, unnoticed by the app, must not pay again. */
  async #earlierEnd(): Promise<End | 'waiting'> {
    const { repository, askToPayAgain } = this.#services;
    const transactionId = this.#begun?.transactionId ?? (await this.#lastOfContract());
    if (transactionId === undefined) return undefined;
    const earlier = await repository.getTransactionResult(transactionId);
    if (earlier.isErr()) return this.#begun && 'notBegun';
    const { paymentStatus } = earlier.value;
    if (paymentStatus === 'Success') return this.#begun && { is: 'paid', transaction: earlier.value };
    const isOver = paymentStatus === 'Failed' || paymentStatus === 'Cancelled';
    return isOver || (await askToPayAgain()) ? undefined : 'waiting';
  }

  /** It was begun on an earlier screen, or before the app was closed. */
  async #lastOfContract(): Promise<string | undefined> {
    const last = await this.#services.storage.getTransactionResult();
    return last?.contractNo === contractNumberOf(this.#order.contract) ? last?.transactionId : undefined;
  }

  async #begin(): Promise<End> {
    const { repository, pause, handOver, holdLockOpen, settlement } = this.#services;
    await pause();
    if (this.isClosed) return undefined;
    const earlier = await this.#earlierEnd();
    if (earlier === 'waiting' || this.isClosed) return undefined;
    if (earlier) return earlier;
    const created = await repository.createTransaction(this.#method, this.#order);
    if (created.isErr()) return 'notBegun';
    const begun = { method: this.#method, transactionId: created.value.transactionId };
    this.#begun = begun;
    await this.#remember(begun);
    if (this.isClosed) return undefined;
    this.#releaseLock();
    if (!providers[this.#method].isPage) this.#releaseLock = holdLockOpen();
    const handingOver = handOver(created.value).catch(() => 'notOpened' as const);
    const answer = await Promise.race([handingOver, this.#untilStopped()]);
    this.#stopWaiting = undefined;
    this.#isAway = answer === undefined;
    if (answer === undefined) {
      void handingOver.then((late) => {
        // Of a payment that was given up for another one, it would tell that of the other.
        if (typeof late === 'object' && this.#begun === begun) void this.#check(late);
      });
      return undefined;
    }
    this.#releaseLock();
    return answer === 'notOpened' ? 'notBegun' : settlement.settle(begun, answer);
  }

  #untilStopped(): Promise<undefined> {
    return new Promise((resolve) => {
      this.#stopWaiting = () => resolve(undefined);
    });
  }

  /** Before the customer leaves: the app may be gone when they return. */
  #remember({ method, transactionId }: BegunPayment): Promise<void> {
    return this.#services.storage.setTransactionResult({
      transactionId,
      contractNo: contractNumberOf(this.#order.contract),
      customerName: '',
      totalAmount: this.#order.amount.toNumber(),
      dateProcessed: formatDate(now(), 'yyyy-MM-dd HH:mm:ss'),
      paymentOption: providers[method].name,
      transactionNo: '',
      isEWallet: false,
    });
  }
}
