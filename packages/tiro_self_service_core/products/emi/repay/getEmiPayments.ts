/*
 * Fetches the dial's data for one account and turns it into `EmiPayments`, or into a failure that
 * the caller can tell apart.
 */
import { err } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { isAccountNumber } from 'tiro_domain';
import { contentOf, orElse } from '../../replyContent.ts';
import { readPayments } from './emiPayments.ts';

/** `unavailable`: only the dial's data can't be had, and the customer can still pay. */
export async function getEmiPayments(di: ServiceLocator, accountNumber: string) {
  const unexpected = Failure('unexpected');
  // A malformed number fails here, before a request is made.
  if (!isAccountNumber(accountNumber)) return err(unexpected);
  const call = async () => {
    const content = contentOf(await di.get(SalesApi).v2EmiAccountNumberSpeedometerDataGet({ accountNumber }));
    // Reading happens inside `call`, so an error thrown over a missing currency arises within
    // `attempt` too.
    return content && readPayments(content);
  };
  const payments = await attempt(call, {
    unexpected,
    onHttpError: byStatus({ 500: Failure('unavailable') }, unexpected),
    logger: di.get(Logger),
    message: 'Unexpected error in speedometer repository',
  });
  // Only a successful result gets here, and `orElse` receives the failure to use for a reply
  // without content.
  return payments.andThen(orElse(unexpected));
}
