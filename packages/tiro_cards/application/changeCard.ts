import { err, ok, type Result } from 'neverthrow';
import { isUnanswered, type Unanswered } from 'sarvo_http';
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

type Change = keyof typeof results;

export const isChange = (word: unknown): word is Change =>
  typeof word === 'string' && Object.hasOwn(results, word);

/** What holders can change as often as they like. */
export type CardChange = Exclude<Change, 'activate'>;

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
  change: Change,
  send: () => Promise<Result<void, CardFailure | Unanswered>>,
): Promise<Result<CardInfo, CardFailure | Unanswered>> {
  const difference = differenceOf(card, change);
  const answer = await send();
  if (answer.isErr()) {
    const found = (await getCards()).unwrapOr([]).find(({ pcid }) => pcid === card.pcid);
    if (!found || !isChanged(found, change)) {
      // What got no answer may show later.
      if (isUnanswered(answer.error)) changes.underWay.next('card');
      else changes.cards.next();
      return err(answer.error);
    }
  }
  recent.add(card.pcid, difference);
  // The others take the back-end a while.
  if (change === 'turnOnEcommerce' || change === 'turnOffEcommerce') changes.cards.next();
  else changes.underWay.next('card');
  return ok({ ...card, ...difference });
}

/** Whether the card is as the change makes it. */
export function isChanged(card: CardInfo, change: Change): boolean {
  const changed = { ...card, ...differenceOf(card, change) };
  return (
    cardStateOf(card) === cardStateOf(changed) &&
    isRenewed(card) === isRenewed(changed) &&
    card.ecommerceChip === changed.ecommerceChip
  );
}

const differenceOf = ({ allowedActions }: CardInfo, change: Change): Partial<CardInfo> => ({
  ...results[change],
  ...(change === 'activate' && {
    allowedActions: allowedActions.filter((it) => !['CardActivation', 'CardRenewSamePan'].includes(it)),
  }),
});
