import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';
import { argb, type Color } from '../../themes/colors.ts';

interface RoundGaugeProps {
  /** The filled part, from 0 to 1. */
  readonly share: number;
  /** From the left to the right. */
  readonly colors: readonly [Color, Color];
  readonly trackColor?: Color;
  readonly size?: number;
  readonly lineWidth?: number;
  /** How much of the circle the gauge takes: 1 is a ring that begins at the top, less leaves a gap below. */
  readonly arc?: number;
  readonly testID?: string | undefined;
  /** Stands in the middle. */
  readonly children?: ReactNode;
}

/** A round line that fills up clockwise. What it measures is said beside it. */
export function RoundGauge({
  share,
  colors,
  trackColor = argb(0xffededed),
  size = 64,
  lineWidth = 5,
  arc = 1,
  testID,
  children,
}: RoundGaugeProps) {
  const id = useId();
  const filled = Math.min(1, Math.max(0, share)) * arc;
  const radius = (size - lineWidth) / 2;
  const around = 2 * Math.PI * radius;
  const start = arc < 1 ? 90 + 180 * (1 - arc) : -90;
  const line = {
    cx: size / 2,
    cy: size / 2,
    r: radius,
    fill: 'none',
    strokeWidth: lineWidth,
    strokeLinecap: 'round',
    transform: `rotate(${start} ${size / 2} ${size / 2})`,
  } as const;
  return (
    <View style={[styles.gauge, { width: size, height: size }]} testID={testID}>
      <Svg width={size} height={size} style={[StyleSheet.absoluteFill]} aria-hidden>
        <Defs>
          <LinearGradient id={id} {...fromLeftToRight(start)}>
            <Stop offset="0" stopColor={colors[0]} />
            <Stop offset="1" stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        <Circle {...line} stroke={trackColor} strokeDasharray={[around * arc, around]} />
        {filled > 0 && (
          <Circle {...line} stroke={`url(#${id})`} strokeDasharray={[around * filled, around]} />
        )}
      </Svg>
      {children}
    </View>
  );
}

/** The line is turned, and its colours would be with it. */
function fromLeftToRight(turned: number) {
  const angle = (turned * Math.PI) / 180;
  const [x, y] = [Math.cos(angle) / 2, -Math.sin(angle) / 2];
  return { x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y };
}

const styles = StyleSheet.create({ gauge: { alignItems: 'center', justifyContent: 'center' } });
