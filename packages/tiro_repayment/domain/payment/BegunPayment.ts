import type { Begun } from 'sarvo_shared';
import { type OnlineMethod, providers } from './providers.ts';
import type { CreatedPayment } from './RepaymentTransaction.ts';

/** What has to be known of a payment to find out what became of it. */
export interface BegunPayment extends Pick<Begun, 'mark' | 'at'>, Pick<CreatedPayment, 'transactionId'> {
  readonly method: OnlineMethod;
}

/** Nothing where the back-end has created none: then no provider was opened. */
export function paymentOf({ mark, at, details }: Begun): BegunPayment | undefined {
  const { method, transactionId } = details;
  return isOnlineMethod(method) && typeof transactionId === 'string'
    ? { mark, at, method, transactionId }
    : undefined;
}

const isOnlineMethod = (method: unknown): method is OnlineMethod =>
  typeof method === 'string' && Object.hasOwn(providers, method);
