/*
 * Shows a card as one pressable line: picture, name, chip and number. Whether the card is active
 * decides on the picture here and, inside shownNumber, on whether its number or only asterisks
 * appear. The row does nothing itself on a press but calls onTap, so the list decides where it
 * leads.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SarvoIcon, SarvoText, SimpleChip, spacing, useColorTheme } from 'sarvo_ui';
import { type CardInfo, cardStateOf } from '../../domain/CardInfo.ts';
import { drawn } from '../pictures.ts';
import { shownNumber } from './shownNumber.ts';
import { useCardChip } from './useCardChip.ts';

interface CardRowProps {
  readonly card: CardInfo;
  readonly onTap: () => void;
}

/** A card in a list, and the way to all that can be done with it. */
export function CardRow({ card, onTap }: CardRowProps) {
  const { textSecondary } = useColorTheme();
  // Undefined for a card of unknown status; the name then stands alone.
  const chip = useCardChip(card);
  return (
    <Pressable
      role="button"
      onPress={onTap}
      testID="__cardRow__"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {drawn(cardStateOf(card) === 'active' ? 'card' : 'unusedCard', 40)}
      <View style={styles.texts}>
        <View style={styles.heading}>
          <SarvoText.caption2 color={textSecondary}>{card.cardEmbossName}</SarvoText.caption2>
          {chip && <SimpleChip {...chip} />}
        </View>
        <SarvoText.body2>{shownNumber(card)}</SarvoText.body2>
      </View>
      <SarvoIcon name="chevron_forward_outline" size={16} />
    </Pressable>
  );
}

/**
 * The texts take the width between picture and chevron, and a chip that finds no room beside a
 * long name wraps below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: spacing.xs },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s },
});
