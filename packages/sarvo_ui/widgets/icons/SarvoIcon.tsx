import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { type SarvoIconName, SarvoIcons } from './SarvoIcons.ts';

interface SarvoIconProps {
  readonly name: SarvoIconName;
  readonly size?: number;
  /** The darkest grey when left out. */
  readonly color?: Color | undefined;
  readonly testID?: string | undefined;
}

/** An icon. It has no name of its own for screen readers: the button or text beside it has one. */
export function SarvoIcon({ name, size = 24, color, testID }: SarvoIconProps) {
  const { grey1 } = useColorTheme();
  const ink = color ?? grey1;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden testID={testID} style={[styles.icon]}>
      <Path
        d={SarvoIcons[name]}
        fill={name.endsWith('solid') ? ink : 'none'}
        fillRule="evenodd"
        stroke={ink}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
