import { err, ok, type Result } from 'neverthrow';
import type { ProductChanges } from 'tiro_domain';
import type { CardFailure } from '../domain/CardFailure.ts';
import { type CardInfo, cardStateOf } from '../domain/CardInfo.ts';

/** How a card differs after each. */
const results = {
  block: { cardStatus: 'BLOCKED', cardChipStatus: 'BLOCKED', blockTypes: ['CUSTOMER'] },
  unblock: { cardStatus: 'ACTIVE', cardChipStatus: 'ACTIVE', blockTypes: [] },
  turnOnEcommerce: { ecommerceChip: 'ON' },
  turnOffEcommerce: { ecommerceChip: 'OFF' },
} as const satisfies Record<string, Partial<CardInfo>>;

export type CardChange = keyof typeof results;

interface Services {
  readonly getCards: () => Promise<Result<readonly CardInfo[], CardFailure>>;
  readonly changes: Pick<ProductChanges, 'cards' | 'underWay'>;
}

/**
 * Gives the card as it is afterwards, and tells whoever shows cards. Where the reply got lost, the card itself says
 * what came of it. Gives nothing where nothing was sent.
 */
export async function changeCard(
  { getCards, changes }: Services,
  card: CardInfo,
  change: CardChange,
  send: () => Promise<Result<void, CardFailure> | undefined>,
): Promise<Result<CardInfo, CardFailure> | undefined> {
  const changed: CardInfo = { ...card, ...results[change] };
  const answer = await send();
  if (!answer) return undefined;
  if (answer.isErr()) {
    const cards = answer.error.case === 'unexpected' ? await getCards() : undefined;
    const found = cards?.unwrapOr([]).find(({ pcid }) => pcid === card.pcid);
    const isDone =
      found && cardStateOf(found) === cardStateOf(changed) && found.ecommerceChip === changed.ecommerceChip;
    if (!isDone) {
      changes.cards.next();
      return err(answer.error);
    }
  }
  // A block takes the back-end a while.
  if (change === 'block' || change === 'unblock') changes.underWay.next();
  else changes.cards.next();
  return ok(changed);
}
