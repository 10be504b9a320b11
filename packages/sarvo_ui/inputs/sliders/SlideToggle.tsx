/*
 * Draws a switch that keeps its own position, so that a tap shows at once without waiting for the
 * owner. An update from the owner sets that position to `value` again. Colour and checked state
 * flip immediately, while the knob slides after them in 60 milliseconds.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { touchSize } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { useFollowing } from '../../widgets/animation/useFollowing.ts';
import { ToggleArea } from '../selection/ToggleArea.tsx';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';

interface SlideToggleProps {
  readonly value: boolean;
  /** What a screen reader calls the switch. */
  readonly label: string;
  /**
   * Unlike a check box, the switch is not disabled when this is left out: it still moves, but
   * nobody is told.
   */
  readonly onChanged?: ((value: boolean) => void) | undefined;
  /** Called with the current value in place of switching. */
  readonly onTap?: ((value: boolean) => void) | undefined;
  readonly testID?: string | undefined;
}

/** A switch that moves at once and tells its owner. */
export function SlideToggle(props: SlideToggleProps) {
  const { value, label, onChanged, onTap, testID } = props;
  const colors = useColorTheme();
  const [isOn, setOn] = useState(value);
  const place = useFollowing(isOn ? 1 : 0, { duration: 60, easing: Easing.linear });

  useOwnerUpdate(props, () => setOn(value));

  // With `onTap` the switch stays where it is and `onChanged` is not called; it moves only once
  // the owner passes another `value`. This suits a switch whose change must first be confirmed.
  const onPress = () => {
    if (onTap) return onTap(value);
    setOn(!isOn);
    onChanged?.(!value);
  };
  // The knob's whole way: 48 for the pill, less 2 of padding on each side and 20 for the knob, is
  // 24. A change to one of these sizes needs a new end value here.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, 24] });
  return (
    <ToggleArea
      role="switch"
      label={label}
      isChecked={isOn}
      testID={testID}
      onPress={onPress}
      style={styles.area}
    >
      <View style={[styles.pill, { backgroundColor: isOn ? colors.info : colors.grey4 }]}>
        <Animated.View
          style={[styles.knob, { backgroundColor: colors.white, transform: [{ translateX }] }]}
        />
      </View>
    </ToggleArea>
  );
}

/**
 * Shared by the pill, its rounding and the touch margin, which fills up what the pill lacks to
 * `touchSize`, half above and half below.
 */
const height = 24;
// Room for a finger that takes none from the neighbours.
const margin = (touchSize - height) / 2;
const styles = StyleSheet.create({
  area: { paddingVertical: margin, marginVertical: -margin, alignSelf: 'flex-start' },
  pill: {
    ...ownColors,
    width: 48,
    height,
    borderRadius: height / 2,
    justifyContent: 'center',
    paddingHorizontal: 2,
  },
  knob: { width: 20, height: 20, borderRadius: 10 },
});
