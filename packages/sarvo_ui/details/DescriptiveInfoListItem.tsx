/*
 * Puts a label and its longer description side by side in fixed proportions, so that rows below
 * each other line up.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface DescriptiveInfoListItemProps {
  readonly label: string;
  readonly description: string;
}

export function DescriptiveInfoListItem({ label, description }: DescriptiveInfoListItemProps) {
  const { white, textSecondary } = useColorTheme();
  return (
    <View style={[styles.row, { backgroundColor: white }]}>
      <SarvoText.body2 color={textSecondary} style={styles.label}>
        {label}
      </SarvoText.body2>
      <SarvoText.body2 style={styles.description}>{description}</SarvoText.body2>
    </View>
  );
}

/**
 * After padding and gap the texts share the width 3 to 7: of 300, the label gets 90 and the
 * description 210.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  label: { flex: 3 },
  description: { flex: 7 },
});
