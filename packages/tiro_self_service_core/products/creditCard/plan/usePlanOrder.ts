/*
 * Joins a `PlanChange`, the purchase and the caller's `send` into one order for `useOrder`.
 * `prove` gets the one-time code, its signed token goes on to `send`, and `onEnd` tells the rest
 * of the app that products may have changed. The hook knows nothing of the request itself, so
 * conversion and cancellation share it.
 */
import type { Result } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import { askForCode } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import type { Failure } from 'sarvo_shared_core';
import { ProductChangesToken } from 'tiro_domain';
import { L10nTiroSelfService as texts } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { CreditCardTransaction } from '../CreditCardTransaction.ts';
import { planSubject } from './findPlanEnd.ts';
import type { PlanChange } from './planChanges.ts';

interface Order<V, T> {
  readonly accountNumber: string;
  readonly transaction: CreditCardTransaction;
  /** Of the purchase that is to be paid in instalments, or of the plan that is given up. */
  readonly id: string;
  readonly change: PlanChange;
  /**
   * Failures come back as an `Err` value and not as a rejected promise, with `Unanswered` among
   * them.
   */
  readonly send: (value: V, otpToken: string) => Promise<Result<T, Failure<'unexpected'> | Unanswered>>;
}

/** Changes how a purchase is paid: with a one-time code, and once. */
export function usePlanOrder<V, T>(order: Order<V, T>) {
  const { accountNumber, transaction, id, change, send } = order;
  const core = useSarvoCore();
  const { track } = useProductTracking('creditCard', accountNumber);
  const { kind, title, purpose, events } = change;
  return useOrder({
    kind,
    subject: planSubject(accountNumber, id),
    // The name joins the title of the change and the amount of the purchase, whatever value is
    // being sent.
    name: (_value: V) => `${texts[title]}: ${formatMoney(transaction.amount, transaction.currency)}`,
    async prove() {
      track(events.confirm);
      const proof = await askForCode(core, purpose, { initialDialog: () => track(events.codeView) });
      // Without a proof no code was entered, so the event is skipped and the empty result is
      // returned as it is.
      if (proof) track(events.codeEnter);
      return proof;
    },
    send: (value, { signedToken }) => send(value, signedToken),
    onEnd({ is }) {
      // A refused order has changed nothing; every other end signals a change.
      if (is !== 'refused') core.di.get(ProductChangesToken).done.next();
    },
  });
}
