import { Text } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { motion, useColorTheme } from 'sarvo_ui';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

export const formatPoints = (points: number): string =>
  CurrencyFormatter.formatCurrency(points, { showSymbol: false }).trim();

/** Points with their sign, inside a text whose style they take. */
export function Points({ children }: { readonly children: string }) {
  const { warning } = useColorTheme();
  const { tiroCardsPointUnicode: sign, tiroCardsPointWord: word } = useL10n(L10nTiroCards);
  // Phones read a text as it is written, whatever its parts are called.
  if (motion.isReadOut) return `${children}\u00a0${word}`;
  return (
    <>
      {/* Browsers that translate the page replace a text, which React then changes only where it stands alone. */}
      <Text>{`${children}\u00a0`}</Text>
      <Text role="img" aria-label={word} style={{ color: warning }}>
        {sign}
      </Text>
    </>
  );
}
