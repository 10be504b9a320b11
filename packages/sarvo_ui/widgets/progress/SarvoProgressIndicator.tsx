/*
 * Draws an open circle and lets Spin turn it, one turn in 1100 ms. The circle is sized by the
 * shorter side and centred in a box of the full width and height. The box carries the role and the
 * localized label, and has no value, since how long the loading takes is not known here.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { Spin } from './Spin';

interface SarvoProgressIndicatorProps {
  readonly width?: number;
  readonly height?: number;
  /**
   * Has to be less than the shorter side, or no radius is left.
   */
  readonly strokeWidth?: number;
  /** The brand colour when left out. */
  readonly color?: Color | undefined;
  readonly testID?: string;
}

/** An endlessly turning circle: something loads. */
export function SarvoProgressIndicator({
  width = 40,
  height = 40,
  strokeWidth = 3,
  color,
  testID,
}: SarvoProgressIndicatorProps) {
  const { primary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const size = Math.min(width, height);
  // Length of the line, measured along its middle, which lies half a stroke inside the edge so
  // that nothing is cut off. With the defaults it is 37 * π, about 116: a dash of 81 and a gap of
  // 35, which together make exactly one round.
  const around = Math.PI * (size - strokeWidth);
  return (
    <View
      role="progressbar"
      aria-label={l10n.loading}
      testID={testID}
      style={[styles.box, { width, height }]}
    >
      <Spin period={1100}>
        <Svg width={size} height={size}>
          <Circle
            cx={size / 2}
            cy={size / 2}
            r={(size - strokeWidth) / 2}
            fill="none"
            stroke={color ?? primary}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeDasharray={[around * 0.7, around * 0.3]}
          />
        </Svg>
      </Spin>
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
