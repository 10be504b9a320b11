import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';
import { argb, type Color } from 'sarvo_ui';

interface LimitRingProps {
  /** The filled part of the ring, from 0 to 1. */
  readonly share: number;
  /** From the left to the right. */
  readonly colors: readonly [Color, Color];
  readonly trackColor?: Color;
  readonly children: ReactNode;
}

const ringSize = 64;
const lineWidth = 5;
const radius = (ringSize - lineWidth) / 2;
const around = 2 * Math.PI * radius;

/** A ring around a picture that fills up from the top. */
export function LimitRing({ share, colors, trackColor = argb(0xffededed), children }: LimitRingProps) {
  const id = useId();
  const shown = Math.min(1, Math.max(0, share));
  const circle = { cx: ringSize / 2, cy: ringSize / 2, r: radius, fill: 'none', strokeWidth: lineWidth };
  return (
    <View style={styles.ring}>
      <Svg width={ringSize} height={ringSize} style={[StyleSheet.absoluteFill]} aria-hidden>
        <Defs>
          {/* The ring is turned so that it begins at the top: its left is the circle's lower end. */}
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors[0]} />
            <Stop offset="1" stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        <Circle {...circle} stroke={trackColor} />
        {shown > 0 && (
          <Circle
            {...circle}
            stroke={`url(#${id})`}
            strokeLinecap="round"
            strokeDasharray={[around * shown, around]}
            transform={`rotate(-90 ${ringSize / 2} ${ringSize / 2})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: ringSize, height: ringSize, alignItems: 'center', justifyContent: 'center' },
});
