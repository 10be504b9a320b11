import type { Result } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { loyaltyRepository } from '../../infrastructure/loyaltyRepository.ts';

type LoyaltyRepository = ReturnType<typeof loyaltyRepository>;

/** What is known of a contract's points. It loads anew once some of them were spent. */
export function usePoints<T>(
  contractNumber: string,
  load: (repository: LoyaltyRepository) => PromiseLike<Result<T, unknown>>,
): LoadedContent<T> {
  const { di } = useSarvoCore();
  const content = useLoaded(() => load(loyaltyRepository(di)));
  useSubscription(di.get(ProductChangesToken).points, (changed) => {
    if (changed === contractNumber) content.reload();
  });
  return content;
}
