import { ok } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { balanceChanges } from 'sarvo_shared';
import { isInsider } from 'sarvo_shared_core';
import { useSubscription } from 'sarvo_ui';
import { type LoadedContent, useLoaded } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';

/** What the customer can pay for. It loads anew when a payment has arrived. */
export function useContracts(): LoadedContent<readonly RepaymentContract[]> {
  const { di } = useSarvoCore();
  const identity = useDependency(IIdentityRepository);
  const contracts = useLoaded(async () => {
    const user = (await identity.currentUser()).unwrapOr(undefined);
    const isPerson = user && (user.accessLevel?.toLowerCase() === 'public' || isInsider(user));
    // Who is no customer of the lender yet has no contract to ask for.
    return isPerson && !(await identity.userCuid()) ? ok([]) : repaymentRepository(di).getContracts();
  });
  useSubscription(balanceChanges(di), contracts.refresh);
  return contracts;
}
