import { Pressable } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { touchSize } from '../../themes/layout.ts';
import { SarvoIcon } from './SarvoIcon.tsx';
import type { SarvoIconName } from './SarvoIcons.ts';

interface TappableIconProps {
  readonly name: SarvoIconName;
  readonly size?: number;
  readonly color?: Color | undefined;
  /** What tapping it does, for screen readers. */
  readonly label: string;
  readonly onPress: () => void;
  readonly testID?: string | undefined;
}

/** An icon that takes the room of an icon and the touch of a finger. */
export function TappableIcon({ name, size = 24, color, label, onPress, testID }: TappableIconProps) {
  const reach = (touchSize - size) / 2;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      testID={testID}
      style={{ padding: reach, margin: -reach }}
    >
      <SarvoIcon name={name} size={size} color={color} />
    </Pressable>
  );
}
