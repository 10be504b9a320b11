/*
 * Tests what `changeCard` gives back and which of its two streams it tells, for each way in which
 * a request can end. The helper always changes the same active card, while a second card stands
 * for what the lender shows when it is asked after a failure. Where that card already is as
 * wished, a failure counts as success.
 */
import { err, ok } from 'neverthrow';
import type { Unanswered } from 'sarvo_http';
import { Failure } from 'sarvo_shared_core';
import { ProductChanges } from 'tiro_domain';
import { expect, test } from 'vitest';
import type { CardFailure } from '../domain/CardFailure.ts';
import { toCard } from '../infrastructure/toCard.ts';
import { type CardChange, changeCard } from './changeCard.ts';
import { RecentChanges } from './RecentChanges.ts';

const card = toCard({ pcid: '12', cardStatus: 'ACTIVE', ecommerceChip: 'OFF' });
/**
 * The reason has to be the customer's own: with another, the card's state would differ from what
 * `block` makes of it, and the change would count as not done.
 */
const blocked = toCard({ pcid: '12', cardStatus: 'BLOCKED', blockTypes: ['CUSTOMER'], ecommerceChip: 'OFF' });

type Failing = (CardFailure | Unanswered)['case'];

/** The lender answers so, and tells afterwards that the card is `then`. */
async function change(wished: CardChange, failure: Failing | undefined, then = card) {
  const changes = new ProductChanges();
  const heard: string[] = [];
  changes.cards.subscribe(() => heard.push('read anew'));
  changes.underWay.subscribe(() => heard.push('under way'));
  const recent = new RecentChanges();
  const services = { getCards: async () => ok([then]), changes, recent };
  const result = await changeCard(services, card, wished, async () =>
    failure ? err(Failure(failure) as CardFailure | Unanswered) : ok(undefined),
  );
  return { result, heard };
}

// After the name come the wish, the failure, the card as found afterwards, the outcome and the
// stream that is told.
test.each<[string, CardChange, Failing | undefined, typeof card, string, string]>([
  ['done', 'block', undefined, card, 'BLOCKED', 'under way'],
  ['done at once', 'turnOnEcommerce', undefined, card, 'ON', 'read anew'],
  ['done, but nobody heard the answer', 'block', 'unanswered', blocked, 'BLOCKED', 'under way'],
  ['perhaps on its way', 'block', 'unanswered', card, 'unanswered', 'under way'],
  ['done before, unheard', 'block', 'cardStatusInvalidToBlock', blocked, 'BLOCKED', 'under way'],
  ['refused', 'block', 'cardStatusInvalidToBlock', card, 'cardStatusInvalidToBlock', 'read anew'],
])('a change that was %s is told as such', async (_, wished, failure, then, end, told) => {
  const { result, heard } = await change(wished, failure, then);
  const outcome = result?.match(
    ({ cardStatus, ecommerceChip }) => (wished === 'block' ? cardStatus : ecommerceChip),
    (refusal) => refusal.case,
  );
  // Comparing the whole list also proves that nothing was told twice or on both streams.
  expect([outcome, heard]).toEqual([end, [told]]);
});
