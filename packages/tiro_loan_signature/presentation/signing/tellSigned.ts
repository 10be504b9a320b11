import { Messages } from 'sarvo_l10n';
import type { Begun } from 'sarvo_shared';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

/** Whoever has signed is bound, also while the lender has yet to go on. */
export async function tellSigned({ end }: Begun) {
  if (end !== 'pending' && end !== 'done') return undefined;
  await Messages.ready();
  const { contractSignedTitle: title, contractSignedText: text } = L10nTiroLoanSignature;
  return { title, text };
}
