/*
 * Draws a track, the chosen part of it and two thumbs, and turns moves from RangeThumbs into
 * ranges for the caller. It keeps no state: each move is reckoned from the values of the present
 * draw, and the thumbs follow when the caller passes new ones. Moves during a drag go to
 * onChanged, the last one to onChangeEnd.
 */
import { StyleSheet, View } from 'react-native';
import { ownColors, touchSize, useColorTheme } from 'sarvo_ui';
import { moveThumb, type Range, type Thumb } from './Range.ts';
import { RangeThumbs } from './RangeThumbs';

interface RangeSliderProps {
  readonly bounds: Range;
  readonly values: Range;
  readonly label: string;
  readonly format: (value: number) => string;
  /** Follows the thumbs. */
  readonly onChanged: (values: Range) => void;
  /** Told once a thumb has been let go. */
  readonly onChangeEnd: (values: Range) => void;
}

/**
 * One step is a hundredth of the span: 50 for a range from 0 to 5000.
 */
const steps = 100;

export function RangeSlider(props: RangeSliderProps) {
  const { bounds, values, label, format, onChanged, onChangeEnd } = props;
  const { primary, grey7 } = useColorTheme();
  const span = bounds.end - bounds.start;
  // On a track from 100 to 300, 150 is at 25%. Values outside are held at the ends, and a span of
  // zero gives 0% in place of a division by zero.
  const placeOf = (value: number): `${number}%` =>
    `${span > 0 ? Math.max(0, Math.min(100, ((value - bounds.start) / span) * 100)) : 0}%`;
  // A start moved to 90 while the end is at 80 stops at 80, so the range never turns around.
  const move = (thumb: Thumb, value: number) => onChanged(moveThumb(values, thumb, value));
  const end = (thumb: Thumb, value: number) => onChangeEnd(moveThumb(values, thumb, value));
  const left = placeOf(values.start);
  // Measured from the right edge, so the value is mirrored first: on 100 to 300 an end of 250
  // becomes 150, which gives 25%.
  const right = placeOf(bounds.start + bounds.end - values.end);
  return (
    <View style={styles.slider}>
      <View style={[styles.track, { backgroundColor: grey7 }]} />
      <View style={[styles.active, { left, right, backgroundColor: primary }]} />
      {[values.start, values.end].map((value, index) => (
        <View
          key={String(index)}
          style={[styles.thumb, { left: placeOf(value), backgroundColor: primary }]}
        />
      ))}
      <RangeThumbs {...{ bounds, values, label, format }} step={span / steps} onMove={move} onEnd={end} />
    </View>
  );
}

/**
 * Half of it is taken off as a left margin, so the middle of the thumb, not its edge, stands at
 * its value.
 */
const thumbSize = 20;

/**
 * The side margin leaves room for the half thumb that sticks out at either end of the track.
 */
const styles = StyleSheet.create({
  slider: { ...ownColors, height: touchSize, marginHorizontal: 26, justifyContent: 'center' },
  track: { position: 'absolute', left: 0, right: 0, height: 4, borderRadius: 2 },
  active: { position: 'absolute', height: 4 },
  thumb: {
    position: 'absolute',
    width: thumbSize,
    height: thumbSize,
    marginLeft: -thumbSize / 2,
    borderRadius: thumbSize / 2,
  },
});
