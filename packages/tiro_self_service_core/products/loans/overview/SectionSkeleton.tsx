/*
 * Draws a shimmering heading bar with `rows` pairs of bars below it, coloured from the theme.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoShimmer, spacing, useColorTheme } from 'sarvo_ui';

/** Stands for a section of labels and values while they load. */
export function SectionSkeleton({ rows }: { readonly rows: number }) {
  const { white } = useColorTheme();
  // The radius equals the height, which rounds the ends fully. The width is left out because each
  // use adds its own.
  const bar = { height: 14, borderRadius: 14, backgroundColor: white };
  return (
    <SarvoShimmer isLoading style={styles.section}>
      <View style={styles.rows}>
        <View style={[bar, styles.heading]} />
        {Array.from({ length: rows }, (_, index) => (
          <View key={String(index)} style={styles.row}>
            <View style={[bar, styles.label]} />
            <View style={[bar, styles.label]} />
          </View>
        ))}
      </View>
    </SarvoShimmer>
  );
}

/**
 * Two bars of 33% leave about a third of the row free, and `space-between` puts that gap in the
 * middle.
 */
const styles = StyleSheet.create({
  section: { padding: spacing.m },
  rows: { gap: spacing.l },
  heading: { width: '45%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { width: '33%' },
});
