import { err, ok, type Result } from 'neverthrow';
import type { ProductChanges } from 'tiro_domain';
import type { CardFailure } from '../domain/CardFailure.ts';
import { type CardInfo, cardStateOf } from '../domain/CardInfo.ts';
import { isRenewed } from '../domain/cardOffers.ts';
import type { RecentChanges } from './RecentChanges.ts';

/** How a card differs after each. */
const results = {
  activate: { cardStatus: 'ACTIVE', cardChipStatus: 'ACTIVE' },
  block: { cardStatus: 'BLOCKED', cardChipStatus: 'BLOCKED', blockTypes: ['CUSTOMER'] },
  unblock: { cardStatus: 'ACTIVE', cardChipStatus: 'ACTIVE', blockTypes: [] },
  turnOnEcommerce: { ecommerceChip: 'ON' },
  turnOffEcommerce: { ecommerceChip: 'OFF' },
} as const satisfies Record<string, Partial<CardInfo>>;

/** What holders can change as often as they like. */
export type CardChange = Exclude<keyof typeof results, 'activate'>;

interface Services {
  readonly getCards: () => Promise<Result<readonly CardInfo[], CardFailure>>;
  readonly changes: Pick<ProductChanges, 'cards' | 'underWay'>;
  readonly recent: Pick<RecentChanges, 'add'>;
}

/**
 * Gives the card as it is afterwards, and tells whoever shows cards. Where the reply got lost, now or when
 * the customer first tried, the card itself says what came of it.
 */
export async function changeCard(
  { getCards, changes, recent }: Services,
  card: CardInfo,
  change: keyof typeof results,
  send: () => Promise<Result<void, CardFailure>>,
): Promise<Result<CardInfo, CardFailure>> {
  const difference: Partial<CardInfo> = {
    ...results[change],
    ...(change === 'activate' && {
      allowedActions: card.allowedActions.filter(
        (it) => !['CardActivation', 'CardRenewSamePan'].includes(it),
      ),
    }),
  };
  const changed: CardInfo = { ...card, ...difference };
  const answer = await send();
  if (answer.isErr()) {
    const found = (await getCards()).unwrapOr([]).find(({ pcid }) => pcid === card.pcid);
    if (!found || !isAlike(found, changed)) {
      changes.cards.next();
      return err(answer.error);
    }
  }
  recent.add(card.pcid, difference);
  // The others take the back-end a while.
  if (change === 'turnOnEcommerce' || change === 'turnOffEcommerce') changes.cards.next();
  else changes.underWay.next('card');
  return ok(changed);
}

const isAlike = (card: CardInfo, other: CardInfo) =>
  cardStateOf(card) === cardStateOf(other) &&
  isRenewed(card) === isRenewed(other) &&
  card.ecommerceChip === other.ecommerceChip;
