import { asText } from 'kub_storage';
import type { Begun, BegunStore } from 'sarvo_shared';
import type { CardRepository } from '../infrastructure/cardRepository.ts';

interface Services {
  readonly store: Pick<BegunStore, 'end'>;
  readonly repository: Pick<CardRepository, 'changeIncentives'>;
}

/**
 * A plastic card was ordered for a virtual one. Its screen learns of it, or the app later on, in whatever tab: the first
 * of them has the contract's rewards changed, which nobody waits for.
 */
export async function changeIncentives(
  { store, repository }: Services,
  order: Pick<Begun, 'mark' | 'details'>,
): Promise<void> {
  const isNews = await store.end(order, 'done');
  if (isNews) void repository.changeIncentives(asText(order.details.contractNumber));
}
