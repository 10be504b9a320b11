/*
 * Shows a label and, if given, a value beside it. With both info texts the label's whole part
 * becomes a button that opens them in an overlay; otherwise the label stands in a plain view of
 * the same style. Highlighting changes the text styles and also how the width is shared: the value
 * then takes its own width instead of half the row.
 */
import { Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { useControlNames } from '../utils/useControlNames.ts';
import { showInfoOverlay } from '../widgets/dialogs/showInfoOverlay.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface InfoListItemProps {
  readonly label: string;
  /** Without it the label takes the whole row. */
  readonly value?: string | undefined;
  /** With `infoText`, what an icon beside the label explains. */
  readonly infoTitle?: string | undefined;
  /**
   * Alone, or with an empty string for either text, it has no effect and the label can't be
   * pressed.
   */
  readonly infoText?: string | undefined;
  readonly valueAlign?: TextStyle['textAlign'];
  readonly isHighlighted?: boolean;
}

export function InfoListItem({
  label,
  value,
  infoTitle,
  infoText,
  valueAlign = 'right',
  isHighlighted = false,
}: InfoListItemProps) {
  const { primary, textPrimary, textSecondary } = useColorTheme();
  const navigator = useNavigator();
  const names = useControlNames();
  const Label = isHighlighted ? SarvoText.body3 : SarvoText.body2;
  const Value = isHighlighted ? SarvoText.header5 : SarvoText.body2;
  // Shared by the pressable and the plain form. Its `flex` takes the room the icon leaves, so a
  // long label wraps instead of pushing the icon out.
  const labelText = (
    <Label color={isHighlighted ? textPrimary : textSecondary} style={styles.text}>
      {label}
    </Label>
  );
  // Only an undefined value drops its column; an empty string still keeps the space.
  return (
    <View style={styles.row}>
      {infoTitle && infoText ? (
        <Pressable
          role="button"
          aria-label={`${label}: ${names.information}`}
          onPress={() => showInfoOverlay(navigator, infoTitle, infoText)}
          hitSlop={12}
          style={styles.half}
        >
          {labelText}
          <View style={styles.icon}>
            <SarvoIcon name="information_circle_outline" size={16} color={primary} />
          </View>
        </Pressable>
      ) : (
        <View style={styles.half}>{labelText}</View>
      )}
      {value !== undefined && (
        <View style={[isHighlighted ? styles.amount : styles.half, styles.value]}>
          <Value textAlign={valueAlign} style={!isHighlighted && styles.text}>
            {value}
          </Value>
        </View>
      )}
    </View>
  );
}

/**
 * Highlighted, with 300 inside the padding, a value box 200 wide stays whole and the label gets
 * the remaining 100; the box is limited to 210.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', padding: 12 },
  half: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
  icon: { paddingLeft: spacing.s, paddingTop: 2 },
  value: { paddingLeft: spacing.m },
  // Large amounts take what they need, or their currency stands alone in a second line.
  amount: { flexShrink: 0, maxWidth: '70%' },
});
