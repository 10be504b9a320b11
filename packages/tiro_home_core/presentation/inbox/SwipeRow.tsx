import { type ReactNode, useEffectEvent, useRef, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type Color,
  nativeDriver,
  SarvoIcon,
  type SarvoIconName,
  SarvoText,
  spacing,
  useColorTheme,
} from 'sarvo_ui';

interface SwipeAction {
  readonly text: string;
  readonly icon: SarvoIconName;
  readonly color: Color;
  readonly onSwiped: () => void;
}

interface SwipeRowProps {
  readonly onPress: () => void;
  /** Each lies under the row, at the side that a swipe uncovers. */
  readonly atStart?: SwipeAction | undefined;
  readonly atEnd?: SwipeAction | undefined;
  readonly testID?: string | undefined;
  readonly children: ReactNode;
}

/** How far a finger moves before it swipes rather than taps or scrolls, and before it means it. */
const [slop, far] = [10, 96];

/** A row of a list that can be pulled aside, by a finger or a mouse. */
export function SwipeRow({ onPress, atStart, atEnd, testID, children }: SwipeRowProps) {
  const { surface } = useColorTheme();
  const [shift] = useState(() => new Animated.Value(0));
  const [uncovered, setUncovered] = useState<SwipeAction>();
  // Browsers take the end of a pull with the mouse for a click.
  const wasPulled = useRef(false);
  const actionAt = useEffectEvent((distance: number) => (distance > 0 ? atStart : atEnd));
  const [handle] = useState(() => {
    const goBack = () => Animated.spring(shift, { toValue: 0, bounciness: 0, ...nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > slop && Math.abs(dx) > 2 * Math.abs(dy) && actionAt(dx) !== undefined,
      // Nobody pulls quite straight: the list that scrolls must not take the row out of their hand.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        wasPulled.current = true;
      },
      onPanResponderMove(_, { dx }) {
        const action = actionAt(dx);
        setUncovered(action);
        shift.setValue(action ? dx : 0);
      },
      onPanResponderRelease(_, { dx }) {
        goBack();
        if (Math.abs(dx) > far) actionAt(dx)?.onSwiped();
      },
      onPanResponderTerminate: goBack,
    }).panHandlers;
  });
  const actions = [atStart, atEnd].filter((it) => it !== undefined);
  const press = () => {
    if (!wasPulled.current) onPress();
  };
  return (
    <View {...handle} style={scrolling}>
      {uncovered && <Uncovered {...uncovered} isAtEnd={uncovered.text === atEnd?.text} />}
      <Animated.View style={{ backgroundColor: surface, transform: [{ translateX: shift }] }}>
        <Pressable
          role="button"
          onPressIn={() => {
            wasPulled.current = false;
          }}
          onPress={press}
          // Screen readers of phones offer them by name.
          accessibilityActions={actions.map(({ text }) => ({ name: text, label: text }))}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            actions.find(({ text }) => text === actionName)?.onSwiped()
          }
          testID={testID}
        >
          {children}
        </Pressable>
      </Animated.View>
    </View>
  );
}

function Uncovered({ text, icon, color, isAtEnd }: SwipeAction & { readonly isAtEnd: boolean }) {
  const { white } = useColorTheme();
  return (
    <View aria-hidden style={[styles.action, isAtEnd && styles.atEnd, { backgroundColor: color }]}>
      <SarvoIcon name={icon} color={white} />
      <SarvoText.subtitle2 color={white}>{text}</SarvoText.subtitle2>
    </View>
  );
}

/** In browsers, the list scrolls up and down as before, and a pull with the mouse selects no text. */
const scrolling = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  action: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  atEnd: { flexDirection: 'row-reverse' },
});
