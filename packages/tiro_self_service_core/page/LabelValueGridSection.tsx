/*
 * Lays labelled values out under a title in cells that wrap, and defines the label and value shape
 * that other parts of a product's page take too.
 */
import { StyleSheet, View } from 'react-native';
import { LabelValue, SectionHeading, spacing } from 'sarvo_ui';

export interface LabelValueDto {
  readonly label: string;
  readonly value?: string | undefined;
  /** Explains the value. */
  readonly onInfoTap?: (() => void) | undefined;
  readonly testID?: string;
}

interface LabelValueGridSectionProps {
  readonly title: string;
  readonly items: readonly LabelValueDto[];
  readonly isLoading?: boolean;
}

/** What a contract says, two facts in a row. */
export function LabelValueGridSection({ title, items, isLoading = false }: LabelValueGridSectionProps) {
  // The label is the key, so labels must differ within one section.
  return (
    <View>
      <SectionHeading title={title} />
      <View style={styles.grid}>
        {items.map((item) => (
          <View key={item.label} style={styles.cell}>
            <LabelValue {...item} isLoading={isLoading} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cells of 50% fill a row exactly; a gap between them would push the second onto the next
 * line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: spacing.xs, paddingBottom: spacing.s },
  cell: { width: '50%' },
});
