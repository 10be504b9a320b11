import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, Path, Svg, Text, TextPath } from 'react-native-svg';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { pointAt } from './turn.ts';

interface ArcTextProps {
  readonly text: string;
  /** Of the circle that it stands on. */
  readonly radius: number;
  /** Where its middle is, clockwise from the top. */
  readonly angle?: number;
  /** In the lower half, a text that runs the other way round is not upside down. */
  readonly isCounterClockwise?: boolean;
  /** Of the square around the circle. */
  readonly size: number;
}

/** A caption that follows a circle. Screen readers are told the same elsewhere. */
export function ArcText({ text, radius, angle = 0, isCounterClockwise = false, size }: ArcTextProps) {
  const id = useId();
  const { textSecondary } = useColorTheme();
  const { fontFamily, fontSize } = useTextStyleTheme().caption2;
  const side = isCounterClockwise ? -1 : 1;
  const from = pointAt(angle - side * 90, radius, size / 2);
  const to = pointAt(angle + side * 90, radius, size / 2);
  const sweep = isCounterClockwise ? 0 : 1;
  return (
    <Svg width={size} height={size} style={[StyleSheet.absoluteFill, styles.drawing]} aria-hidden>
      <Defs>
        <Path
          id={id}
          d={`M ${from.left} ${from.top} A ${radius} ${radius} 0 0 ${sweep} ${to.left} ${to.top}`}
        />
      </Defs>
      <Text fill={textSecondary} fontFamily={fontFamily} fontSize={fontSize} textAnchor="middle">
        <TextPath href={`#${id}`} startOffset="50%">
          {text}
        </TextPath>
      </Text>
    </Svg>
  );
}

const styles = StyleSheet.create({ drawing: { overflow: 'visible', pointerEvents: 'none' } });
