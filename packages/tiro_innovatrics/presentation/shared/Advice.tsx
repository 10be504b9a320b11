/*
 * Lists pieces of advice under a heading, each with a drawing beside its text.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoText, SectionHeading, spacing } from 'sarvo_ui';
import { drawn, type PictureName } from './pictures.ts';

interface AdviceProps {
  readonly title: string;
  /**
   * The picture name is also the React key, so a list can't use the same picture twice.
   */
  readonly items: readonly (readonly [picture: PictureName, text: string])[];
}

/** What makes a good picture. */
export const Advice = ({ title, items }: AdviceProps) => (
  <View style={styles.advice}>
    <SectionHeading title={title} />
    {items.map(([picture, text]) => (
      <View key={picture} style={styles.item}>
        {drawn(picture, 56)}
        <SarvoText.subtitle1 style={styles.text}>{text}</SarvoText.subtitle1>
      </View>
    ))}
  </View>
);

/**
 * The text takes the width the drawing leaves, so long advice wraps beside it.
 */
const styles = StyleSheet.create({
  advice: { width: '100%', maxWidth: 480, gap: spacing.m },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.m },
  text: { flex: 1 },
});
