import { token } from 'sarvo_core';
import { isUnanswered } from 'sarvo_http';
import type { Begun, BegunStore } from 'sarvo_shared';
import { type BegunPayment, paymentOf } from '../../domain/payment/BegunPayment.ts';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import type { RepaymentTransaction } from '../../domain/payment/RepaymentTransaction.ts';
import { readReturnLink } from '../../domain/payment/returnLinks.ts';
import type { PaymentRepository } from '../../infrastructure/payment/paymentRepository.ts';
import type { ReturnAddresses } from '../../infrastructure/payment/ReturnAddresses.ts';

export type PaymentOutcome =
  | { readonly is: 'paid'; readonly transaction: RepaymentTransaction }
  | { readonly is: 'failed'; readonly reason?: (PaymentAnswer & { says: 'failed' })['reason'] }
  /** The customer came back without having paid. */
  | { readonly is: 'left' }
  /** The money may be on its way. */
  | { readonly is: 'unclear' };

export interface SettledPayment {
  readonly outcome: PaymentOutcome;
  readonly payment: BegunPayment;
  /** It was made before, and the customer only learns of it now. */
  readonly isEarlier?: boolean;
}

interface SettlementServices {
  readonly repository: PaymentRepository;
  readonly begun: Pick<BegunStore, 'find' | 'learn' | 'end' | 'forget'>;
  /** Where providers send customers back to, by the payment's mark. */
  readonly findWayBack: () => Promise<(mark: string) => ReturnAddresses>;
  /** Debts are smaller, also where the customer was led away from the receipt. */
  readonly onPaid: () => void;
  /** What GrabMoca's SDK needs to prove, where it has not told the back-end itself. */
  readonly getCodeVerifier: () => Promise<string | undefined>;
}

/** Finds out what became of a payment. Providers only say what to ask the back-end for: "paid" is its word alone. */
export class PaymentSettlement {
  readonly #services: SettlementServices;
  readonly #usedCodes = new Set<string>();

  constructor(services: SettlementServices) {
    this.#services = services;
  }

  async settle(payment: BegunPayment, answer: PaymentAnswer): Promise<PaymentOutcome> {
    const { transactionId } = payment;
    const known = transactionId
      ? (await this.#services.repository.getTransactionResult(transactionId)).unwrapOr(undefined)
      : undefined;
    const outcome = known && finalOutcome(known, answer);
    if (outcome) return this.#end(payment, outcome);
    if (answer.says === 'authorised') return this.#takeMoney(payment, answer.code);
    if (answer.says === 'failed') {
      this.#report(payment, answer.code);
      return failed(answer);
    }
    return { is: answer.says === 'left' ? 'left' : 'unclear' };
  }

  /**
   * Settles the payment that the link comes back from, if there is one: anybody can write a link. Gives nothing either
   * where the customer gave it up and is now paying the same contract in another way, or has.
   */
  async settleLink(
    link: string,
    onFound?: (payment: BegunPayment) => void,
  ): Promise<SettledPayment | undefined> {
    const returned = readReturnLink(link);
    if (!returned) return undefined;
    const { method, answer } = returned;
    const wayBack = await this.#services.findWayBack();
    const begun = await this.#services.begun.find(
      (it) => paymentOf(it)?.method === method && link.startsWith(wayBack(it.mark)[method]),
    );
    const payment = begun && paymentOf(begun);
    if (!payment) return undefined;
    onFound?.(payment);
    const outcome = await this.settle(payment, answer);
    // By then, the older one may have been told and forgotten.
    const newer = outcome.is === 'paid' ? undefined : await this.#findNewer(begun);
    if (outcome.is === 'failed' && newer) await this.#services.begun.forget(payment);
    else if (!newer || newer.end) return { outcome, payment };
    return undefined;
  }

  /** What the same contract is, or was, paid with since. It was begun only as the customer had not paid with this. */
  #findNewer({ kind, subject, at }: Begun): Promise<Begun | undefined> {
    const isNewer = (it: Begun) =>
      it.kind === kind &&
      it.subject === subject &&
      it.at > at &&
      it.end !== 'notDone' &&
      paymentOf(it) !== undefined;
    return this.#services.begun.find(isNewer);
  }

  async #end(payment: BegunPayment, outcome: PaymentOutcome): Promise<PaymentOutcome> {
    await this.#services.begun.end(payment, outcome.is === 'paid' ? 'done' : 'notDone');
    if (outcome.is === 'paid') this.#services.onPaid();
    return outcome;
  }

  /** A link that comes twice takes it once, and none takes it from who has turned to another way to pay. */
  async #takeMoney(payment: BegunPayment, code: string): Promise<PaymentOutcome> {
    if (this.#usedCodes.has(code)) return { is: 'unclear' };
    this.#usedCodes.add(code);
    const { repository, begun, getCodeVerifier } = this.#services;
    const known = await begun.find(({ mark }) => mark === payment.mark);
    if (known && (await this.#findNewer(known))) {
      this.#report(payment, 'access_denied');
      return failed();
    }
    await begun.learn(payment, { isTaking: true });
    const taken = await repository.confirmPayment(payment.transactionId, code, await getCodeVerifier());
    const outcome = taken.isOk() ? finalOutcome(taken.value) : undefined;
    if (outcome) return this.#end(payment, outcome);
    if (taken.isOk() || isUnanswered(taken.error)) return { is: 'unclear' };
    // The lender keeps the payment open. Nothing was taken, unless an earlier try that got no answer did.
    return known?.details.isTaking === true ? failed() : this.#end(payment, failed());
  }

  /** So that nobody can still pay for what the customer has given up. */
  #report({ method, transactionId }: BegunPayment, code: string): void {
    const { repository } = this.#services;
    if (!transactionId) return;
    if (method === 'grabmoca') void repository.updateMocaTransactionStatus(transactionId, code);
    if (method === 'viettel' && code === 'V06') void repository.cancelTransaction(transactionId);
  }
}

export const PaymentSettlementToken = token<PaymentSettlement>('PaymentSettlement');

function finalOutcome(transaction: RepaymentTransaction, answer?: PaymentAnswer): PaymentOutcome | undefined {
  const { paymentStatus } = transaction;
  if (paymentStatus === 'Success') return { is: 'paid', transaction };
  return paymentStatus === 'Failed' || paymentStatus === 'Cancelled' ? failed(answer) : undefined;
}

const failed = (answer?: PaymentAnswer): PaymentOutcome => ({
  is: 'failed',
  ...(answer?.says === 'failed' && answer.reason && { reason: answer.reason }),
});
