/*
 * Draws a tappable row with a picture or icon, a title and subtitle, and optionally a note and the
 * name of the action. It keeps no state and leaves both the action and its tracking to onTap.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { asImage, SarvoIcon, type SarvoIconName, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface ContactUsListItemProps {
  /**
   * Looked at only when there is no icon; with both given, the icon wins.
   */
  readonly imageUrl?: string;
  /** In place of a picture. */
  readonly icon?: SarvoIconName;
  readonly title: string;
  readonly subtitle: string;
  /**
   * Only undefined leaves the line out, so an empty string would still take up a line.
   */
  readonly note?: string;
  /** What a tap does, where the row doesn't say it by itself. */
  readonly action?: string;
  readonly onTap: () => void;
  readonly testID: string;
}

/** One way to reach the lender. */
export function ContactUsListItem(props: ContactUsListItemProps) {
  const { imageUrl, icon, title, subtitle, note, action, onTap, testID } = props;
  const { primary, textSecondary } = useColorTheme();
  return (
    <Pressable
      role="button"
      onPress={onTap}
      testID={testID}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {icon ? (
        <SarvoIcon name={icon} color={primary} />
      ) : (
        asImage(imageUrl, { width: 24, height: 24, fit: 'scaleDown' })
      )}
      <View style={styles.texts}>
        <SarvoText.subtitle2>{title}</SarvoText.subtitle2>
        <SarvoText.body2 color={textSecondary}>{subtitle}</SarvoText.body2>
        {note !== undefined && <SarvoText.caption2 color={textSecondary}>{note}</SarvoText.caption2>}
      </View>
      {action !== undefined && <SarvoText.button1 color={primary}>{action}</SarvoText.button1>}
    </Pressable>
  );
}

/**
 * The texts take all the width left over, which pushes the action to the far end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: spacing.xs },
});
