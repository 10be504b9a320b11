import { asText } from 'kub_storage';
import type { Begun } from 'sarvo_shared';
import { cardStateOf, isAllowed } from '../domain/CardInfo.ts';
import type { NewLimit, SpendingLimit } from '../domain/SpendingLimit.ts';
import type { CardRepository } from '../infrastructure/cardRepository.ts';
import { isChange, isChanged } from './changeCard.ts';

/** By which a limit is found. */
export const limitMark = ({ type, value, endsOn }: NewLimit | SpendingLimit): string =>
  `${type} ${value} until ${endsOn}`;

/**
 * Whether something that was asked for a card is done, as far as the lender shows it. The `details` name the card, and
 * its `change`, the new `limit`, or the state in which it was to be `replaced`. A new PIN shows nowhere.
 */
export async function findCardEnd(
  repository: Pick<CardRepository, 'getCards' | 'getSpendingLimits'>,
  { details: { contractNumber, pcid, change, limit, replaced } }: Pick<Begun, 'details'>,
): Promise<'done' | undefined> {
  // A new PIN, or what an earlier version of the app has noted.
  if (pcid === undefined) return undefined;
  if (limit !== undefined) {
    const limits = (await repository.getSpendingLimits(asText(pcid))).unwrapOr({});
    // Today's alone are told, not those that begin tomorrow.
    return Object.values(limits).some((it) => limitMark(it) === limit) ? 'done' : undefined;
  }
  const cards = (await repository.getCards(asText(contractNumber))).unwrapOr([]);
  const card = cards.find((it) => it.pcid === pcid);
  if (!card) return undefined;
  if (isChange(change)) return isChanged(card, change) ? 'done' : undefined;
  // It could be replaced then. What has been blocked since can't be either, without a new one.
  const isReplaced =
    !isAllowed(card, 'CardReplacement') && [replaced, 'cancelled'].includes(cardStateOf(card));
  return isReplaced ? 'done' : undefined;
}
