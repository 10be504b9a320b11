/*
 * Turns touches on an undrawn view into slider values: a touch calls `onStart` and then
 * `onChange`, a move calls `onChange`, and letting go calls `onChange` and `onEnd` with the same
 * number. It keeps no value of its own; `value` comes back from the owner and is used here only
 * for what a screen reader tells. A screen reader's actions go to `onStep` as a direction, without
 * a position.
 */
import { useRef } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import type { SliderHostProps } from './SliderHostProps.ts';

const actions = [{ name: 'increment' }, { name: 'decrement' }] as const;

/** Follows a finger over the drawn slider. */
export function SliderHost(props: SliderHostProps) {
  const { value, min, max, isEnabled, onStart, onChange, onEnd, onStep } = props;
  const area = useRef<ViewInstance>(null);

  const valueAt = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = area.current?.getBoundingClientRect() ?? { left: 0, width: 1 };
    // Held within 0 and 1, so a finger past either end gives `min` or `max`. With left 20, width
    // 200 and a range of 0 to 10, pageX 70 gives 0.25 and so 2.5.
    const share = Math.max(0, Math.min(1, (nativeEvent.pageX - left) / width));
    return min + share * (max - min);
  };
  const onRelease = (event: GestureResponderEvent) => {
    const last = valueAt(event);
    onChange(last);
    onEnd(last);
  };
  const onAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1);

  return (
    <View
      ref={area}
      accessible
      role="slider"
      aria-label={props.label}
      aria-disabled={!isEnabled}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={props.valueText}
      accessibilityActions={actions}
      onAccessibilityAction={isEnabled ? onAction : undefined}
      onStartShouldSetResponder={() => isEnabled}
      // A page that scrolls must not take the knob out of the customer's hand.
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        onStart();
        onChange(valueAt(event));
        // Android doesn't ask: it scrolls unless it is told not to.
        return true;
      }}
      onResponderMove={(event) => onChange(valueAt(event))}
      onResponderRelease={onRelease}
      onResponderTerminate={onRelease}
      style={StyleSheet.absoluteFill}
    />
  );
}
