import type { Result } from 'neverthrow';
import type { Unanswered } from 'sarvo_http';
import { askForCode } from 'sarvo_otp';
import { once } from 'sarvo_shared/once';
import type { Failure } from 'sarvo_shared_core';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { useOrder } from '../../useOrder.ts';
import type { PlanChange } from './planChanges.ts';

interface Order<V, T> {
  readonly accountNumber: string;
  /** Names what must not happen twice. */
  readonly operation: string;
  readonly change: PlanChange;
  readonly send: (value: V, otpToken: string) => Promise<Result<T, Failure<'unexpected'> | Unanswered>>;
  /** Whether the back-end shows it as done. */
  readonly isDone: () => Promise<boolean>;
}

/** Changes how a purchase is paid: with a one-time code, and once. */
export function usePlanOrder<V, T>({ accountNumber, operation, change, send, isDone }: Order<V, T>) {
  const { track } = useProductTracking('creditCard', accountNumber);
  const { events } = change;
  return useOrder((core) => {
    const sendOnce = once(core, operation, {
      send,
      ask: async () => ((await isDone()) ? 'done' : undefined),
    });
    return async (value: V) => {
      track(events.confirm);
      const proof = await askForCode(core, change.purpose, {
        initialDialog: () => track(events.codeView),
      });
      if (!proof) return undefined;
      track(events.codeEnter);
      return sendOnce(value, proof.signedToken);
    };
  });
}
