import { cardsOf } from './selfcare/cards/Card.ts';
import type { World } from './World.ts';

/** What customers owe falls due, what they have bought grows old, and the cards that were sent arrive. */
export function letDaysPass(world: World, days: number): void {
  if (days === 0) return;
  for (const { loans = [], accounts = [], lumars = [], emis = [] } of world.identity.accounts) {
    for (const contract of [...loans, ...accounts, ...lumars, ...emis]) contract.dueIn -= days;
    for (const contract of [...loans, ...accounts])
      if (contract.signedDaysAgo !== undefined) contract.signedDaysAgo += days;
    const purchases = [...accounts, ...emis].flatMap((it) => it.purchases);
    for (const spent of [...purchases, ...lumars.flatMap((it) => it.drawings)]) spent.daysAgo += days;
    for (const card of accounts.flatMap((it) => cardsOf(world, it)))
      if (card.delivery === '70') card.delivery = '100';
  }
}
