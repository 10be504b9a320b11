/*
 * Turns a card's chip status into a translated label and a colour theme, or into undefined where
 * the status is unknown.
 */
import { useL10n } from 'sarvo_l10n';
import { type ChipTheme, chipThemes } from 'sarvo_ui';
import { type CardInfo, cardChipStatusOf } from '../../domain/CardInfo.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/**
 * Needs an entry for every status but 'unknown', because the lookup is destructured at once. The
 * literal types let l10n and chipThemes be indexed without a cast.
 */
const looks = {
  active: ['tiroCardsActive', 'green'],
  inactive: ['tiroCardsInactive', 'orange'],
  blocked: ['tiroCardsLock', 'red'],
  expired: ['tiroCardsExpired', 'orange'],
  cancelled: ['tiroCardsCancelled', 'red'],
} as const;

/** How a card stands, in a coloured word. */
export function useCardChip(
  card: CardInfo,
): { readonly label: string; readonly theme: ChipTheme } | undefined {
  const l10n = useL10n(L10nTiroCards);
  const status = cardChipStatusOf(card);
  if (status === 'unknown') return undefined;
  const [text, color] = looks[status];
  return { label: l10n[text], theme: chipThemes[color] };
}
