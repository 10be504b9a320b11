import { exhaustMap, filter, merge, takeUntil, timer } from 'rxjs';
import type { SarvoCore } from 'sarvo_core';
import { IPushMessages, newsOf } from 'sarvo_shared';
import { ProductChangesToken } from 'tiro_domain';

const patience = 10_000;

/**
 * The back-end changes a card a while after it has said so, and tells the end by a message. Where none comes,
 * cards are read anew all the same.
 */
export function refreshCards({ di }: Pick<SarvoCore, 'di'>): void {
  const { underWay, cards } = di.get(ProductChangesToken);
  const types = ['contractsCardStatusChanged', 'contractsCardBlockChanged'];
  const confirmed = newsOf(di.get(IPushMessages), ({ notificationType = '' }) =>
    types.includes(notificationType),
  );
  // Another change does not put it off.
  const unconfirmed = underWay.pipe(
    filter((changed) => changed === 'card'),
    exhaustMap(() => timer(patience).pipe(takeUntil(confirmed))),
  );
  merge(confirmed, unconfirmed).subscribe(() => cards.next());
}
