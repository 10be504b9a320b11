import { Messages } from 'sarvo_l10n';
import type { Begun } from 'sarvo_shared';
import { isGiven } from '../../infrastructure/signing/GivenSignature.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

/** Whoever has signed is bound, also while the lender has yet to go on, unless that takes him too long. */
export async function tellSigned(begun: Begun) {
  if (begun.end !== 'done' && !(begun.end === 'pending' && isGiven(begun))) return undefined;
  await Messages.ready();
  const { contractSignedTitle: title, contractSignedText: text } = L10nTiroLoanSignature;
  return { title, text };
}
