import type { ServiceLocator } from 'sarvo_core';
import type { BegunEnd } from 'sarvo_shared';
import { bnplRepository } from '../bnplRepository.ts';

/** Whether the lender lists all these plans as ordered to be repaid early. Nothing while he does not. */
export async function findEarlyRepayment(
  di: ServiceLocator,
  accountNumber: string,
  planIds: readonly string[] = [],
): Promise<BegunEnd | undefined> {
  const plans = (await bnplRepository(di).getEarlyRepayments(accountNumber)).unwrapOr([]);
  const isOrdered = (planId: string) => plans.some(({ id, ferEnabled }) => id === planId && ferEnabled);
  return planIds.every(isOrdered) ? 'done' : undefined;
}
