import { Cubit, inTurn } from 'sarvo_bloc';
import type { BegunStore } from 'sarvo_shared';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { type BegunPayment, paymentOf } from '../../domain/payment/BegunPayment.ts';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import { type OnlineMethod, providers } from '../../domain/payment/providers.ts';
import type { CreatedPayment } from '../../domain/payment/RepaymentTransaction.ts';
import type { PaymentRepository } from '../../infrastructure/payment/paymentRepository.ts';
import { EarlierPayments, type EarlierServices } from './EarlierPayments.ts';
import type { SettledPayment } from './PaymentSettlement.ts';

/** What the provider said, or nothing where it will say so by a link. Who lacks its app is in the store instead. */
export type HandOverEnd = PaymentAnswer | 'notOpened' | 'inStore' | undefined;

/** `notBegun`: nothing was paid, and it can be tried again. */
export type PaymentEnd = SettledPayment | 'notBegun';

interface PaymentServices extends EarlierServices {
  readonly repository: Pick<PaymentRepository, 'createTransaction'>;
  readonly begun: Pick<BegunStore, 'begin' | 'learn'> & EarlierServices['begun'];
  /** Time to read where one is being led. */
  readonly pause: () => Promise<unknown>;
  /** Time for the provider's answer to arrive after the customer. */
  readonly patience: () => Promise<unknown>;
  /** What the customer is told of it where the app can't show a receipt. */
  readonly name: string;
  /** What is owed by now, unless the lender takes too long to say so. */
  readonly readDebt: () => Promise<RepaymentContract | undefined>;
  /** Somebody may have paid since the order was made. Gives whether the customer still wants to pay it. */
  readonly confirmDebt: (current: RepaymentContract, isPaying: boolean) => Promise<boolean>;
  /** Opens the provider. */
  readonly handOver: (created: CreatedPayment, mark: string) => Promise<HandOverEnd>;
  /** The app must not lock while the customer is in the provider's app, or in its tab. */
  readonly holdLockOpen: () => () => void;
  /** There, every provider has a tab of its own. */
  readonly isBrowser: boolean;
  /** The provider's own page may go on lying over the app where the customer comes back to it. */
  readonly coversApp: boolean;
  /** Also where the summary is gone by then. */
  readonly onEnd: (end: PaymentEnd) => void;
}

export type PaymentProgress = 'opening' | 'checking';

/** Leads one order through its provider. While its state says that something is under way, taps change nothing. */
export class PaymentCubit extends Cubit<PaymentProgress | undefined> {
  readonly #services: PaymentServices;
  readonly #method: OnlineMethod;
  readonly #order: Pick<PaymentOrder, 'contract' | 'amount'>;
  readonly #shownAt = Date.now();
  #payment: BegunPayment | undefined;
  #isAway = false;
  #isCovered = false;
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

  /** The summary stood there while the customer was away. A payment that is under way changes the debt itself. */
  async review(): Promise<void> {
    const isIdle = () => !this.isClosed && !this.state && !this.#payment;
    if (!isIdle()) return;
    const current = await this.#services.readDebt();
    if (current && isIdle()) await this.#services.confirmDebt(current, false);
  }

  /** The customer is back in the app, perhaps without the provider's link. */
  async comeBack(): Promise<void> {
    const stopWaiting = this.#stopWaiting;
    if (stopWaiting) {
      // A provider's SDK answers soon after, or never.
      await this.#services.patience();
      stopWaiting();
      await this.#paying;
    }
    if (!this.#isAway) return;
    await this.#check({ says: 'left' });
    if (!this.#isCovered) this.#releaseLock();
  }

  override close(): void {
    this.#releaseLock();
    super.close();
  }

  async #check(answer: PaymentAnswer): Promise<void> {
    const payment = this.#payment;
    if (payment) await this.#inTurn(() => this.#run('checking', () => this.#settle(payment, answer)));
  }

  async #settle(payment: BegunPayment, answer: PaymentAnswer): Promise<SettledPayment> {
    const outcome = await this.#services.settlement.settle(payment, answer);
    // There is nothing left to do at the provider's.
    if (outcome.is === 'paid' || outcome.is === 'failed') this.#isCovered = false;
    return { payment, outcome };
  }

  async #run(progress: PaymentProgress, work: () => Promise<PaymentEnd | undefined>): Promise<void> {
    if (this.state) return;
    this.emit(progress);
    const end = await work();
    this.emit(undefined);
    if (end) this.#services.onEnd(end);
  }

  async #begin(): Promise<PaymentEnd | undefined> {
    const { repository, begun: store, pause } = this.#services;
    const debt = this.#services.readDebt();
    await pause();
    if (this.isClosed) return undefined;
    const earlier = new EarlierPayments(this.#order.amount, this.#services);
    const begun = await store.begin({
      kind: 'payment',
      subject: contractNumberOf(this.#order.contract),
      name: this.#services.name,
      details: { method: this.#method },
      shownAt: this.#shownAt,
      // Another tab may begin a payment meanwhile: `begin` asks about that one too.
      mayGoOn: (it) => earlier.mayGoOn(it),
    });
    if (!begun) return earlier.paid;
    // An earlier one may have taken long to look into: whoever is signed in by now has not ordered this.
    if (this.isClosed) {
      await store.forget(begun);
      return 'notBegun';
    }
    // Browsers open a page by themselves only soon after the tap: neither waits for the other.
    const [created, current] = await Promise.all([
      repository.createTransaction(this.#method, this.#order, begun.mark),
      debt,
    ]);
    if (created.isOk() && current && !(await this.#services.confirmDebt(current, true))) {
      await store.forget(begun);
      return undefined;
    }
    if (created.isErr() || this.isClosed) {
      // No provider was opened, so that nothing can be paid.
      await store.forget(begun);
      return 'notBegun';
    }
    const known = await store.learn(begun, { transactionId: created.value.transactionId });
    this.#payment = known && paymentOf(known);
    return this.#payment ? this.#payAtProvider(this.#payment, created.value) : 'notBegun';
  }

  async #payAtProvider(payment: BegunPayment, created: CreatedPayment): Promise<PaymentEnd | undefined> {
    const { begun, handOver, holdLockOpen, isBrowser } = this.#services;
    this.#releaseLock();
    if (isBrowser || !providers[this.#method].isPage) this.#releaseLock = holdLockOpen();
    const handingOver = handOver(created, payment.mark)
      .catch(() => 'broken' as const)
      .then(async (end) => {
        // Where no provider was opened, nothing can be paid.
        if (end === 'notOpened' || end === 'inStore') await begun.forget(payment);
        return end;
      });
    const answer = await Promise.race([handingOver, this.#untilStopped()]);
    this.#stopWaiting = undefined;
    this.#isAway = answer === undefined;
    if (answer === undefined) {
      this.#isCovered = this.#services.coversApp;
      void handingOver.then((late) => {
        // Of a payment that was given up for another one, it would tell that of the other.
        if (this.#payment !== payment) return;
        this.#isCovered = false;
        if (late !== undefined) this.#releaseLock();
        if (typeof late === 'object') void this.#check(late);
      });
      return undefined;
    }
    this.#releaseLock();
    if (answer === 'inStore') return undefined;
    if (typeof answer === 'string') return 'notBegun';
    this.emit('checking');
    return this.#settle(payment, answer);
  }

  #untilStopped(): Promise<undefined> {
    return new Promise((resolve) => {
      this.#stopWaiting = () => resolve(undefined);
    });
  }
}
