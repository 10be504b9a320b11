import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunEnd, BegunStoreToken } from 'sarvo_shared';
import { mandateRepository } from '../mandate/mandateRepository.ts';
import { recordMandate } from '../mandate/recordMandate.ts';
import { paperMandateRepository } from './paperMandateRepository.ts';

/** The lender has none yet. If he has one later, it is this. */
export const noteFirst = (di: ServiceLocator, begun: Pick<Begun, 'mark'>) =>
  di.get(BegunStoreToken).learn(begun, { isFirst: true });

/** What became of a signed form whose screen is gone. The legal log hears of it here, as nobody else can tell it. */
export async function findFormEnd(
  di: ServiceLocator,
  { subject, details }: Begun,
): Promise<BegunEnd | undefined> {
  if (details.isFirst !== true || !(await paperMandateRepository(di).hasPicture(subject))) return undefined;
  const mandate = (await mandateRepository(di).getMandate(subject)).unwrapOr(undefined);
  if (mandate) void recordMandate(di, 'directDebitSuccess', mandate, { authMode: 'SCANMANDATE' });
  return 'done';
}
