import { asText } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import type { Begun, BegunEnd } from 'sarvo_shared';
import { Temporal } from 'temporal-polyfill';
import { isForDay } from '../domain/promise/PromiseToPay.ts';
import { repaymentRepository } from './repaymentRepository.ts';

/** What the lender says of a promise by now. */
export async function findPromiseEnd(
  di: ServiceLocator,
  { subject, details: { day } }: Begun,
): Promise<BegunEnd | undefined> {
  const contract = await repaymentRepository(di).getPtpEligibility(subject);
  const latest = contract.unwrapOr(undefined)?.lastPTP;
  // The lender may still tell of an older one.
  if (!latest || !day || !isForDay(latest, Temporal.PlainDate.from(asText(day)))) return undefined;
  if (latest.status === 'active') return 'done';
  return latest.status === 'rejected' ? 'notDone' : 'pending';
}
