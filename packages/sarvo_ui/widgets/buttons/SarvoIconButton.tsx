import { Pressable, StyleSheet } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { touchSize } from '../../themes/layout.ts';
import { usePlatformTheme } from '../../themes/PlatformTheme.tsx';
import { pressedState } from '../../utils/pressedState.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../icons/SarvoIcons.ts';

interface SarvoIconButtonProps {
  readonly icon?: SarvoIconName | undefined;
  readonly iconSize?: number;
  /** The colour of app bar icons when left out. */
  readonly color?: Color | undefined;
  /** What pressing it does, for screen readers. */
  readonly label: string;
  /** Without it the button is disabled. */
  readonly onPressed?: (() => void) | undefined;
  /** For a button that switches something on and off. */
  readonly isOn?: boolean | undefined;
  readonly testID?: string | undefined;
}

const padding = 8;

/** A plain icon with room around it, in app bars and rows. */
export function SarvoIconButton({
  icon,
  iconSize = 24,
  color,
  label,
  onPressed,
  isOn,
  testID,
}: SarvoIconButtonProps) {
  const { grey6 } = useColorTheme();
  const { appBar } = usePlatformTheme();
  const side = iconSize + 2 * padding;
  // A finger reaches further than the box that the button takes among its neighbours.
  const reach = Math.max(0, (touchSize - side) / 2);
  const size = side + 2 * reach;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressedState(isOn)}
      disabled={onPressed === undefined}
      onPress={onPressed}
      testID={testID}
      style={({ pressed }) => [
        styles.button,
        { width: size, height: size, margin: -reach },
        pressed && styles.pressed,
      ]}
    >
      {icon && (
        <SarvoIcon name={icon} size={iconSize} color={onPressed ? (color ?? appBar.iconColor) : grey6} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
