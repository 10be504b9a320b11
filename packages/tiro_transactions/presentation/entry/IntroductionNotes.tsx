/*
 * Draws the notes of one kind of purchase as a list, in the order of introductions.ts. The title's
 * key serves as the React key, so no two notes of a purchase may share it.
 */
import { useL10n } from 'sarvo_l10n';
import { IconedInfoListItem } from 'sarvo_ui';
import type { Purchase } from '../../domain/Purchase.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { drawn } from '../pictures.ts';
import { introductions } from './introductions.ts';

/** How it works, step by step. */
export function IntroductionNotes({ purchase }: { readonly purchase: Purchase }) {
  const l10n = useL10n(L10nTiroTransactions);
  return introductions[purchase].notes.map(([picture, title, text]) => (
    <IconedInfoListItem key={title} icon={drawn(picture, 32)} title={l10n[title]} subtitle={l10n[text]} />
  ));
}
