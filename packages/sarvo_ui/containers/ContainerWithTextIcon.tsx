/*
 * Sets a small icon before a text in a box as wide as its parent; the caller picks the colours of
 * icon and box, the theme that of the text.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import type { Color } from '../themes/colors.ts';
import { spacing } from '../themes/layout.ts';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../widgets/icons/SarvoIcons.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface ContainerWithTextIconProps {
  readonly text: string;
  readonly icon: SarvoIconName;
  readonly iconColor: Color;
  readonly backgroundColor: Color;
}

/** A pale box with a hint. */
export function ContainerWithTextIcon({
  text,
  icon,
  iconColor,
  backgroundColor,
}: ContainerWithTextIconProps) {
  const { textInfo } = useColorTheme();
  return (
    <View style={[styles.box, { backgroundColor }]}>
      <View style={styles.icon}>
        <SarvoIcon name={icon} size={14} color={iconColor} />
      </View>
      <SarvoText.body2 color={textInfo} style={styles.text}>
        {text}
      </SarvoText.body2>
    </View>
  );
}

/**
 * The icon takes 18 by 18 with its padding and stays at the top beside the first line. The text
 * has the remaining width, so a long one wraps inside the box.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'flex-start', padding: spacing.s },
  icon: { padding: 2 },
  text: { flex: 1 },
});
