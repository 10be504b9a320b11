import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunEnd, BegunStoreToken } from 'sarvo_shared';
import { authModes } from '../../domain/mandate/authModes.ts';
import { mandateRepository } from './mandateRepository.ts';
import { recordMandate } from './recordMandate.ts';

/** The latest for which the customer went to their bank, while they have not read what came of it. */
const findUntold = (di: ServiceLocator, isWanted = (_contractNumber: string) => true) =>
  di
    .get(BegunStoreToken)
    .find(
      ({ kind, subject, end, readAt }) =>
        kind === 'direct debit' && isWanted(subject) && (end === undefined || readAt === undefined),
    );

export const findBegunContract = async (di: ServiceLocator): Promise<string | undefined> =>
  (await findUntold(di))?.subject;

const findLatest = async (di: ServiceLocator, { subject }: Begun) =>
  (await mandateRepository(di).getLatest(subject)).unwrapOr(undefined);

/** What the lender has heard from the bank by now. The legal log hears of an agreement from whoever learns of it. */
export async function findMandateEnd(
  di: ServiceLocator,
  begun: Begun,
  asked = findLatest(di, begun),
): Promise<BegunEnd | undefined> {
  const latest = await asked;
  if (latest?.status === 'refused') return 'notDone';
  if (latest?.status !== 'submitted') return undefined;
  const mandate = (await mandateRepository(di).getMandate(begun.subject)).unwrapOr(undefined);
  const authMode = authModes.find((it) => it === latest.authenticationMode);
  if (mandate) void recordMandate(di, 'directDebitSuccess', mandate, { authMode });
  return 'done';
}

export interface MandateNews {
  readonly begun: Begun;
  /** Who led the customer to the bank. */
  readonly vendor: string | undefined;
}

/** What the customer has agreed to at their bank, and has not read yet. */
export async function findNews(di: ServiceLocator, contractNumber: string): Promise<MandateNews | undefined> {
  const begun = await findUntold(di, (it) => it === contractNumber);
  if (!begun) return undefined;
  const latest = findLatest(di, begun);
  const end = begun.end ?? (await findMandateEnd(di, begun, latest));
  if (end) await di.get(BegunStoreToken).end(begun, end);
  return end === 'done' ? { begun, vendor: (await latest)?.vendor } : undefined;
}
