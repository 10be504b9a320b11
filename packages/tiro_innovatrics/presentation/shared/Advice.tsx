import { StyleSheet, View } from 'react-native';
import { SarvoText, SectionHeading, spacing } from 'sarvo_ui';
import { Drawing } from './Drawing.tsx';

interface AdviceProps {
  readonly title: string;
  readonly items: readonly (readonly [drawing: string, text: string])[];
}

/** What makes a good picture. */
export const Advice = ({ title, items }: AdviceProps) => (
  <View style={styles.advice}>
    <SectionHeading title={title} />
    {items.map(([drawing, text]) => (
      <View key={drawing} style={styles.item}>
        <Drawing name={drawing} size={56} />
        <SarvoText.subtitle1 style={styles.text}>{text}</SarvoText.subtitle1>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  advice: { width: '100%', maxWidth: 480, gap: spacing.m },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.m },
  text: { flex: 1 },
});
