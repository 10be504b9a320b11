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
import { findPlanEnd } from './findPlanEnd.ts';
import type { PlanChange } from './planChanges.ts';

interface Order<V, T> {
  readonly accountNumber: string;
  readonly transaction: CreditCardTransaction;
  /** Names what must not happen twice. */
  readonly operation: string;
  readonly change: PlanChange;
  readonly send: (value: V, otpToken: string) => Promise<Result<T, Failure<'unexpected'> | Unanswered>>;
}

/** Changes how a purchase is paid: with a one-time code, and once. */
export function usePlanOrder<V, T>(order: Order<V, T>) {
  const { accountNumber, transaction, operation, change, send } = order;
  const core = useSarvoCore();
  const { track } = useProductTracking('creditCard', accountNumber);
  const { title, purpose, events } = change;
  return useOrder({
    operation,
    name: (_value: V) => `${texts[title]}: ${formatMoney(transaction.amount, transaction.currency)}`,
    async prove() {
      track(events.confirm);
      const proof = await askForCode(core, purpose, { initialDialog: () => track(events.codeView) });
      if (proof) track(events.codeEnter);
      return proof;
    },
    send: (value, { signedToken }) => send(value, signedToken),
    ask: (begun) => findPlanEnd(core.di, begun),
    onEnd({ is }) {
      if (is !== 'refused') core.di.get(ProductChangesToken).done.next();
    },
  });
}
