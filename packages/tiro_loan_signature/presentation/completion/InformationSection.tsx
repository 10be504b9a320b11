/*
 * Draws a row with a picture on the left and a title, a subtitle and perhaps a button on the
 * right. The other views of the completed application build their lists from it.
 */
import { StyleSheet, View } from 'react-native';
import { type Motif, picture, SarvoText, SvgPicture, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';

/**
 * `action` may be left out or be undefined, and both give a row without a button. Callers can
 * therefore pass the result of a condition as it is.
 */
interface InformationSectionProps {
  readonly motif: Motif;
  readonly title: string;
  readonly subtitle: string;
  /** Leads further. */
  readonly action?: { readonly text: string; readonly onPressed: () => void } | undefined;
}

/** One thing that customers should know, with a picture. */
export function InformationSection({ motif, title, subtitle, action }: InformationSectionProps) {
  const { textSecondary, white } = useColorTheme();
  return (
    <View style={[styles.row, { backgroundColor: white }]}>
      <SvgPicture markup={picture(motif)} width={56} height={56} fit="contain" />
      <View style={styles.texts}>
        <SarvoText.subtitle1>{title}</SarvoText.subtitle1>
        <SarvoText.body2 color={textSecondary}>{subtitle}</SarvoText.body2>
        {action && (
          <View style={styles.action}>
            <TertiaryButton {...action} padding={noPadding} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Takes away the button's side padding, so its text lines up with the title above.
 */
const noPadding = { paddingHorizontal: 0 };

/**
 * `flex: 1` gives the texts the width left beside the picture, so long ones wrap. `flex-start`
 * keeps the button from stretching across it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s + spacing.xs, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
  action: { alignItems: 'flex-start' },
});
