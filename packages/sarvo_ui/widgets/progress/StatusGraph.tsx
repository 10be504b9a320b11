import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { argb, type Color, darken } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { useFollowing } from '../animation/useFollowing.ts';

interface StatusGraphProps {
  readonly color: Color;
  /** The filled share, from 0 to 1. */
  readonly percent: number;
  readonly lineHeight: number;
  /** One colour; otherwise it grows lighter towards the right. */
  readonly flat: boolean;
  /** Of the part that is still empty: grey when left out. */
  readonly trackColor?: Color;
  readonly header?: ReactNode;
  readonly bottomLeft?: ReactNode;
  readonly bottomRight?: ReactNode;
  readonly testID?: string;
}

const track = argb(0xffcecece);

/** A round bar that fills up, for the eye, with the texts above and below that say the same. */
export function StatusGraph({
  color,
  percent,
  lineHeight,
  flat,
  trackColor = track,
  header,
  bottomLeft,
  bottomRight,
  testID,
}: StatusGraphProps) {
  const share = Math.min(1, Math.max(0, percent));
  const scaleX = useFollowing(share, { from: 0, duration: 500, easing: Easing.ease });
  const fill = flat
    ? { backgroundColor: color }
    : { backgroundColor: color, backgroundImage: `linear-gradient(to right, ${darken(color)}, ${color})` };
  return (
    <View testID={testID}>
      {header && <View style={styles.header}>{header}</View>}
      <View aria-hidden style={[styles.track, { height: lineHeight, backgroundColor: trackColor }]}>
        <Animated.View style={[styles.fill, fill, { transform: [{ scaleX }] }]} />
      </View>
      <View style={styles.bottom}>
        <View style={styles.text}>{bottomLeft}</View>
        <View style={styles.text}>{bottomRight}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: spacing.xs },
  track: { ...ownColors, alignSelf: 'stretch', overflow: 'hidden', borderRadius: radius.m },
  fill: { ...StyleSheet.absoluteFill, transformOrigin: 'left' },
  bottom: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: spacing.xs },
  text: { flexShrink: 1 },
});
