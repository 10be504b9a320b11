/*
 * Draws one shop as a selectable row: its name, the distance as text, and the address in the
 * secondary colour. The row is memoised, so a parent that draws again leaves it alone while `pos`,
 * `isSelected` and `onSelect` stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoText, SelectableContainer, spacing, useColorTheme } from 'sarvo_ui';
import type { Pos } from '../../domain/pos/Pos.ts';
import { drawn } from './pictures.ts';
import { useDistanceText } from './useDistanceText.ts';

interface PosItemProps {
  readonly pos: Pos;
  readonly isSelected?: boolean;
  /**
   * Gets the whole shop, not its code. Without it the container is handed no tap handler.
   */
  readonly onSelect?: (pos: Pos) => void;
}

/** A shop, how far it is and where. */
export const PosItem = memo(function PosItem({ pos, isSelected = false, onSelect }: PosItemProps) {
  const { textSecondary } = useColorTheme();
  // Gives undefined for a shop without a distance, and the row then has no subtitle text.
  const distanceText = useDistanceText();
  return (
    <View style={styles.item}>
      <SelectableContainer
        testID="__posSelectionItem__"
        isSelected={isSelected}
        onTap={onSelect && (() => onSelect(pos))}
        leading={drawn('merchant', 32)}
        title={pos.shopName}
        subtitle={distanceText(pos.distance)}
        content={<SarvoText.body2 color={textSecondary}>{pos.shopAddress}</SarvoText.body2>}
      />
    </View>
  );
});

const styles = StyleSheet.create({ item: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs } });
