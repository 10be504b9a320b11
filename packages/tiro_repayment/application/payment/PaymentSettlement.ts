import { token } from 'sarvo_core';
import type { IRepaymentStorage } from '../../domain/IRepaymentStorage.ts';
import type { IPaymentRepository } from '../../domain/payment/IPaymentRepository.ts';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import { providers } from '../../domain/payment/providers.ts';
import type { BegunPayment, RepaymentTransaction } from '../../domain/payment/RepaymentTransaction.ts';
import { readReturnLink } from '../../domain/payment/returnLinks.ts';

export type PaymentOutcome =
  | { readonly is: 'paid'; readonly transaction: RepaymentTransaction }
  | { readonly is: 'failed'; readonly reason?: (PaymentAnswer & { says: 'failed' })['reason'] }
  /** The customer came back without having paid. */
  | { readonly is: 'left' }
  /** The money may be on its way. */
  | { readonly is: 'unclear' };

interface SettlementServices {
  readonly repository: IPaymentRepository;
  readonly storage: Pick<IRepaymentStorage, 'getTransactionResult'>;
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
    const known = await this.#services.repository.getTransactionResult(transactionId);
    const outcome = known.isOk() ? finalOutcome(known.value, answer) : undefined;
    if (outcome) return outcome;
    if (answer.says === 'authorised') return this.#takeMoney(transactionId, answer.code);
    if (answer.says === 'failed') {
      this.#report(payment, answer.code);
      return failed(answer);
    }
    return { is: answer.says === 'left' ? 'left' : 'unclear' };
  }

  /** The app may have been started anew since: only what the device stored tells which payment it was. */
  async settleLink(link: string): Promise<{ outcome: PaymentOutcome; payment?: BegunPayment }> {
    const returned = readReturnLink(link);
    const begun = await this.#services.storage.getTransactionResult();
    if (!returned || !begun || begun.paymentOption !== providers[returned.method].name) {
      return { outcome: { is: 'unclear' } };
    }
    const payment = { method: returned.method, transactionId: begun.transactionId };
    return { outcome: await this.settle(payment, returned.answer), payment };
  }

  /** A link that comes twice takes it once. */
  async #takeMoney(transactionId: string, code: string): Promise<PaymentOutcome> {
    if (this.#usedCodes.has(code)) return { is: 'unclear' };
    this.#usedCodes.add(code);
    const { repository, getCodeVerifier } = this.#services;
    const taken = await repository.confirmPayment(transactionId, code, await getCodeVerifier());
    return (taken.isOk() && finalOutcome(taken.value)) || { is: 'unclear' };
  }

  /** So that nobody can still pay for what the customer has given up. */
  #report({ method, transactionId }: BegunPayment, code: string): void {
    const { repository } = this.#services;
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
