import type { Decimal } from 'decimal.js';
import type { Begun, BegunStore } from 'sarvo_shared';
import { paymentOf } from '../../domain/payment/BegunPayment.ts';
import type { PaymentSettlement, SettledPayment } from './PaymentSettlement.ts';

export interface EarlierServices {
  readonly begun: Pick<BegunStore, 'findAll' | 'pass' | 'read' | 'forget'>;
  readonly settlement: Pick<PaymentSettlement, 'settle'>;
  /** Payments before may have been made. Gives whether the customer says that none was. */
  readonly askToPayAgain: () => Promise<boolean>;
  /** They may not know that the payment before was made. Gives whether they want to pay this as well. */
  readonly askToPayMore: (earlier: Begun) => Promise<boolean>;
}

/** What was, or may have been, paid longer ago was for an earlier instalment. */
const sameInstalment = 7 * 24 * 60 * 60_000;

const isForThis = ({ at }: Begun) => at >= Date.now() - sameInstalment;

/** A payment of before, and what the back-end says of it now. */
interface Earlier {
  readonly begun: Begun;
  readonly end: SettledPayment | undefined;
}

/** Whether the customer has to say that they have not paid. Once they have, they are not asked again. */
const isQuestion = ({ begun, end }: Earlier) =>
  end?.outcome.is === 'unclear' && isForThis(begun) && !begun.isPassed;

/** What earlier payments mean for an order: what is paid already, unnoticed or in another tab, is not paid again. */
export class EarlierPayments {
  readonly #services: EarlierServices;
  readonly #amount: Decimal;
  /** By their marks. */
  readonly #settled = new Set<string>();
  #paid: SettledPayment | undefined;

  constructor(amount: Decimal, services: EarlierServices) {
    this.#amount = amount;
    this.#services = services;
  }

  /** The one by which the order is paid already. */
  get paid(): SettledPayment | undefined {
    return this.#paid;
  }

  /** Whether the order can be paid in spite of this one, and of all others that nobody knew the end of. */
  async mayGoOn(earlier: Begun): Promise<boolean> {
    const { begun: store, askToPayMore } = this.#services;
    if (earlier.end === 'notDone' || this.#settled.has(earlier.mark)) return true;
    const ends = await this.#findEnds(earlier);
    if (!ends) return false;
    for (const { begun, end } of ends) {
      this.#settled.add(begun.mark);
      if (end?.outcome.is === 'failed') await store.forget(begun);
      if (end?.outcome.is !== 'paid' || !isForThis(begun)) continue;
      const { amount } = end.outcome.transaction;
      if (!amount || amount.eq(this.#amount)) {
        this.#paid = { ...end, isEarlier: true };
        return false;
      }
      if (!(await askToPayMore({ ...begun, end: 'done' }))) return false;
      await store.read(begun);
    }
    return true;
  }

  /** Gives nothing where the customer can't say that they have paid none of them. */
  async #findEnds({ mark, kind, subject }: Begun): Promise<readonly Earlier[] | undefined> {
    const { begun: store, askToPayAgain } = this.#services;
    const all = await store.findAll(
      (it) => it.mark === mark || (it.kind === kind && it.subject === subject && it.end === undefined),
    );
    const ask = () => Promise.all(all.map(async (begun) => ({ begun, end: await this.#endOf(begun) })));
    const ends = await ask();
    const questions = ends.filter(isQuestion);
    if (questions.length === 0) return ends;
    if (!(await askToPayAgain())) return undefined;
    for (const { begun } of questions) await store.pass(begun);
    // One may have been paid while they read that, in another tab perhaps.
    return ask();
  }

  async #endOf(earlier: Begun): Promise<SettledPayment | undefined> {
    const { begun: store, settlement } = this.#services;
    const payment = paymentOf(earlier);
    if (payment) return { payment, outcome: await settlement.settle(payment, { says: 'unclear' }) };
    // If another tab is just beginning it, that one stops here, and this one leads on.
    await store.forget(earlier);
    return undefined;
  }
}
