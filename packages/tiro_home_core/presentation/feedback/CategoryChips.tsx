/*
 * Lays out feedback categories as centred chips that wrap onto further lines, and passes each tap
 * on to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoFilterChip, spacing } from 'sarvo_ui';
import type { FeedbackCategory } from '../../domain/FeedbackCategory.ts';

interface CategoryChipsProps {
  readonly categories: readonly FeedbackCategory[];
  /**
   * The chips keep no selection themselves. One looks selected only when its id is in this list,
   * so the caller has to update it after onToggled.
   */
  readonly selectedIds: readonly string[];
  /**
   * Receives the new state of the chip, not the one before the tap.
   */
  readonly onToggled: (id: string, isSelected: boolean) => void;
}

export function CategoryChips({ categories, selectedIds, onToggled }: CategoryChipsProps) {
  return (
    <View style={styles.chips}>
      {categories.map(({ id, title }) => (
        <SarvoFilterChip
          key={id}
          label={title}
          isSelected={selectedIds.includes(id)}
          onSelected={(isSelected) => onToggled(id, isSelected)}
          testID={`__feedbackCategoryChip_${id}__`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
});
