import { Pressable, StyleSheet } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { touchSize } from '../../themes/layout.ts';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../../widgets/icons/SarvoIcons.ts';

interface FieldButtonProps {
  readonly icon: SarvoIconName;
  readonly color: Color;
  /** What it does, for a screen reader. */
  readonly label: string;
  readonly onPress?: (() => void) | undefined;
  readonly iconKey?: string;
}

/** The icon at the end of a field, with room for a finger. */
export function FieldButton({ icon, color, label, onPress, iconKey }: FieldButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={onPress === undefined}
      onPress={onPress}
      style={styles.area}
    >
      <SarvoIcon name={icon} color={color} testID={iconKey} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    // The icon, not the room around it, ends where the field's text area does.
    marginRight: (24 - touchSize) / 2,
  },
});
