import type { DimensionValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SarvoShimmer, spacing, useColorTheme } from 'sarvo_ui';

/**
 * Only the width is required. The radius falls back to the height in use, so a box 28 high gets a
 * radius of 28, while one 48 high with a radius of 16 keeps 16.
 */
interface BoxProps {
  readonly width: DimensionValue;
  readonly height?: number;
  readonly radius?: number;
}

/** Stands for a text, unless it is higher. */
function Box({ width, height = 14, radius = height }: BoxProps) {
  const { white } = useColorTheme();
  return <View style={{ width, height, borderRadius: radius, backgroundColor: white }} />;
}

/** Stands for what is left to pay of a loan while it loads. */
export const BalanceSkeleton = () => (
  <SarvoShimmer isLoading style={styles.balance}>
    <View style={styles.texts}>
      <Box width={126} />
      <Box width={162} height={28} />
      <Box width="100%" height={8} />
      <Box width={162} />
    </View>
  </SarvoShimmer>
);

/** For a section of labels and values. */
export const SectionSkeleton = ({ rows }: { readonly rows: number }) => (
  <SarvoShimmer isLoading style={styles.section}>
    <View style={styles.rows}>
      <Box width="45%" />
      {Array.from({ length: rows }, (_, index) => (
        <View key={String(index)} style={styles.row}>
          <Box width="33%" />
          <Box width="33%" />
        </View>
      ))}
    </View>
  </SarvoShimmer>
);

/** For the shortcuts. */
export const ActionsSkeleton = () => (
  <SarvoShimmer isLoading style={styles.section}>
    <View style={styles.actions}>
      {['installments', 'reminder', 'documents'].map((action) => (
        <View key={action} style={styles.action}>
          <Box width={48} height={48} radius={16} />
          <Box width={64} />
        </View>
      ))}
    </View>
  </SarvoShimmer>
);

/** For the ways to help. */
export const HelpSkeleton = () => (
  <SarvoShimmer isLoading style={styles.section}>
    <View style={styles.rows}>
      <Box width="36%" />
      {['contact', 'help centre'].map((way) => (
        <View key={way} style={styles.help}>
          <Box width={24} height={24} radius={6} />
          <Box width="33%" />
        </View>
      ))}
    </View>
  </SarvoShimmer>
);

/**
 * `section` and `rows` are shared by several placeholders, so changing them moves more than one.
 * `balance` pads only the top and leaves the sides to whatever surrounds it.
 */
const styles = StyleSheet.create({
  balance: { paddingTop: spacing.m },
  texts: { gap: spacing.s },
  section: { padding: spacing.m },
  rows: { gap: spacing.l },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  actions: { flexDirection: 'row', justifyContent: 'space-evenly' },
  action: { alignItems: 'center', gap: spacing.s },
  help: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
});
