/*
 * Picks the title and text for how a payment ended; a missing end counts as unknown. Messages must
 * be ready before the texts are read.
 */
import { Messages } from 'sarvo_l10n';
import type { Begun } from 'sarvo_shared';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';

/** What the customer is told of a payment at Payoo's. */
export async function billEnd({ end }: Pick<Begun, 'end'>) {
  await Messages.ready();
  const l10n = L10nTiroTransactions;
  const [title, text] =
    end === 'done'
      ? [l10n.paymentSucessful, l10n.paymentSuccessMsg]
      : end === 'notDone'
        ? [l10n.paymentFailed, l10n.paymentFailedMsg]
        : [l10n.billUnknownTitle, l10n.billUnknownText];
  return { title, text };
}
