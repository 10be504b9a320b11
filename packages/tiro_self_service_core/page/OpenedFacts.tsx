/*
 * Shows labelled values in rows, with an optional headline above them and free content below.
 * Striking crosses out the values, that of the headline too, but leaves the labels plain.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { LabelValueDto } from './LabelValueGridSection.tsx';

interface OpenedFactsProps {
  /** Stands above the others, over a line. */
  readonly headline?: LabelValueDto | undefined;
  /**
   * Only label and value are drawn from each fact, so an onInfoTap or testID given here changes
   * nothing.
   */
  readonly facts: readonly LabelValueDto[];
  /** The amounts are no longer due. */
  readonly isStruck?: boolean;
  readonly children?: ReactNode;
}

/** What a row of a list tells once it is opened. */
export function OpenedFacts({ headline, facts, isStruck = false, children }: OpenedFactsProps) {
  const { grey6, textPrimary } = useColorTheme();
  // The name starts with a capital because JSX reads a lower-case tag as a built-in element. The
  // headline keeps its own text type and is struck by a style instead.
  const Value = isStruck ? SarvoText.body3LineThrough : SarvoText.body2;
  // Facts are keyed by position, so labels may repeat here, unlike in the grid section.
  return (
    <View style={styles.facts}>
      {headline && (
        <View style={[styles.fact, styles.headline, { borderColor: grey6 }]}>
          <SarvoText.subtitle2 style={styles.label}>{headline.label}</SarvoText.subtitle2>
          <SarvoText.subtitle2 style={isStruck && styles.struck}>{headline.value}</SarvoText.subtitle2>
        </View>
      )}
      {facts.map(({ label, value }, index) => (
        <View key={String(index)} style={styles.fact}>
          <SarvoText.body2 style={styles.label}>{label}</SarvoText.body2>
          <Value color={textPrimary}>{value}</Value>
        </View>
      ))}
      {children}
    </View>
  );
}

/**
 * The label takes all the free width, which pushes the value to the end of the row.
 */
const styles = StyleSheet.create({
  facts: { gap: spacing.s },
  fact: { flexDirection: 'row', gap: spacing.m },
  headline: { paddingBottom: spacing.s, borderBottomWidth: StyleSheet.hairlineWidth },
  label: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
});
