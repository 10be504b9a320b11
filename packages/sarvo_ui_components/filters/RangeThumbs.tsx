/*
 * Covers the drawn slider with a touch area and turns fingers and screen reader actions into
 * values. A touch picks a thumb as it is granted and reports through `onMove`; later moves keep to
 * that thumb, and release or termination ends with `onEnd`. Screen reader actions skip this path
 * and go straight to `onEnd`.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewInstance } from 'react-native';
import type { Thumb } from './Range.ts';
import type { RangeThumbsProps } from './RangeThumbsProps.ts';

const actions = [{ name: 'increment' }, { name: 'decrement' }] as const;

/** Lets a finger move the nearer thumb, and a screen reader either. */
export function RangeThumbs({ bounds, values, step, label, format, onMove, onEnd }: RangeThumbsProps) {
  const area = useRef<ViewInstance>(null);
  // A ref and not state: a move may arrive before the next render and must still go to the thumb
  // picked at the grant.
  const held = useRef<Thumb>('start');

  const valueAt = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = area.current?.getBoundingClientRect() ?? { left: 0, width: 1 };
    const share = Math.max(0, Math.min(1, (nativeEvent.pageX - left) / width));
    const value = bounds.start + share * (bounds.end - bounds.start);
    // Steps count from the lower bound, not from zero: with bounds 10 to 50 and a step of 20, a
    // touch at 60% is 34, and 24 / 20 rounds to 1, which gives 30. A step of 0 leaves the value as
    // it is.
    return step > 0 ? bounds.start + Math.round((value - bounds.start) / step) * step : value;
  };
  const onGrant = (event: GestureResponderEvent) => {
    const value = valueAt(event);
    // Thumbs that stand together can be parted either way: with both at 30, a touch at 25 compares
    // -5 with 5 and takes the start, one at 35 compares 5 with -5 and takes the end.
    held.current = value - values.start < values.end - value ? 'start' : 'end';
    onMove(held.current, value);
    // Android doesn't ask: it scrolls unless it is told not to.
    return true;
  };
  const onRelease = (event: GestureResponderEvent) => onEnd(held.current, valueAt(event));
  const adjust = (thumb: Thumb, actionName: string) => {
    const next = values[thumb] + (actionName === 'increment' ? step : -step);
    // From 48, a step of 5 towards a bound of 50 gives 50, not 53.
    onEnd(thumb, Math.max(bounds.start, Math.min(bounds.end, next)));
  };
  return (
    <View
      ref={area}
      onStartShouldSetResponder={() => true}
      // A page that scrolls must not take the thumb out of the customer's hand.
      onResponderTerminationRequest={() => false}
      onResponderGrant={onGrant}
      onResponderMove={(event) => onMove(held.current, valueAt(event))}
      onResponderRelease={onRelease}
      onResponderTerminate={onRelease}
      style={[StyleSheet.absoluteFill, styles.area]}
    >
      {(['start', 'end'] as const).map((thumb) => (
        <View
          key={thumb}
          accessible
          role="slider"
          aria-label={label}
          aria-valuemin={bounds.start}
          aria-valuemax={bounds.end}
          aria-valuenow={values[thumb]}
          aria-valuetext={format(values[thumb])}
          accessibilityActions={actions}
          onAccessibilityAction={({ nativeEvent }) => adjust(thumb, nativeEvent.actionName)}
          style={styles.half}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flexDirection: 'row' }, half: { flex: 1 } });
