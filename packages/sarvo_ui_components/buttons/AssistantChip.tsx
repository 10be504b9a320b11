/*
 * A small outlined button with an icon and a label, which turns blue behind while pressed. It is
 * lower than a comfortable touch target, so the area that reacts is made larger than what is
 * drawn.
 */
import { Pressable, StyleSheet } from 'react-native';
import {
  radius,
  SarvoIcon,
  type SarvoIconName,
  SarvoText,
  spacing,
  touchSize,
  useColorTheme,
} from 'sarvo_ui';

interface AssistantChipProps {
  readonly icon: SarvoIconName;
  readonly label: string;
  readonly onTap: () => void;
  readonly testID?: string | undefined;
}

/**
 * Serves as the least height and for the hit slop, which adds half of what is missing up to
 * `touchSize` on each side. Changing it here keeps the two in step.
 */
const height = 30;

/** Something that the assistant suggests. */
export function AssistantChip({ icon, label, onTap, testID }: AssistantChipProps) {
  const { info, textInfo, backgroundBlue } = useColorTheme();
  return (
    <Pressable
      role="button"
      onPress={onTap}
      testID={testID}
      hitSlop={(touchSize - height) / 2}
      style={({ pressed }) => [
        styles.chip,
        { borderColor: info },
        pressed && { backgroundColor: backgroundBlue },
      ]}
    >
      <SarvoIcon name={icon} size={16} color={info} />
      <SarvoText.body1 color={textInfo} style={styles.label}>
        {label}
      </SarvoText.body1>
    </Pressable>
  );
}

/**
 * `alignSelf` keeps the chip as wide as its content instead of filling a column. A long label
 * shrinks and wraps, and the chip grows with it, as the height is only a minimum.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    minHeight: height,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  label: { flexShrink: 1 },
});
