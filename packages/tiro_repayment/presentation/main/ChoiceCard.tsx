/*
 * Lays out a card as a row with a picture, up to two lines of text and an optional control at the
 * end. It keeps no state, and a title or description that is missing or empty takes up no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface ChoiceCardProps {
  readonly leading: ReactNode;
  readonly title?: string | undefined;
  readonly description?: string | undefined;
  /** A button. */
  readonly trailing?: ReactNode;
  /**
   * Greys the title and nothing else: a trailing button still takes taps.
   */
  readonly isDisabled?: boolean;
  readonly testID?: string;
}

/** What the customer has chosen so far. */
export function ChoiceCard({ leading, title, description, trailing, isDisabled, testID }: ChoiceCardProps) {
  const { white, grey6, textSecondary } = useColorTheme();
  return (
    <View style={[styles.card, { backgroundColor: white, borderColor: grey6 }]} testID={testID}>
      <View style={styles.leading}>{leading}</View>
      <View style={styles.texts}>
        {title ? (
          <SarvoText.subtitle2 color={isDisabled ? textSecondary : undefined}>{title}</SarvoText.subtitle2>
        ) : null}
        {description ? <SarvoText.body2 color={textSecondary}>{description}</SarvoText.body2> : null}
      </View>
      {trailing}
    </View>
  );
}

/**
 * Wrapping goes by the 160 basis of the texts, before they grow or shrink. With a button 120 wide
 * the row needs 32 + 160 + 120 = 312 plus two gaps; in a narrower card the button moves to the
 * next line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    // A long button stands below what was chosen.
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: spacing.m,
    marginHorizontal: spacing.m,
    marginBottom: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  leading: { width: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
});
