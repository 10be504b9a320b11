import { Messages } from 'sarvo_l10n';
import type { Begun } from 'sarvo_shared';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/** What a withdrawal's own page says of it: the money is on its way. */
export async function tellDrawn({ end }: Begun) {
  if (end !== 'done') return undefined;
  await Messages.ready();
  const { yourTransactionIsBeingProcessed: title, yourMoneyWillBeCredited: text } = L10nTiroSelfService;
  return { title, text };
}

/** Plans that were ordered to be repaid early have yet to be paid. */
export async function tellOrderedPlans({ end }: Begun) {
  if (end !== 'done') return undefined;
  await Messages.ready();
  const { bnplPendingEarlyRepayment: title, bnplPleasePayBeforeText: text } = L10nTiroSelfService;
  return { title, text };
}
