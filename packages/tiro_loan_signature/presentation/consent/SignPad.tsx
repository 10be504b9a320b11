import { type RefObject, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewInstance } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { type InkPoint, strokeShape } from '../../domain/consent/strokeShape.ts';

interface SignPadProps {
  readonly title: string;
  readonly strokes: readonly string[];
  readonly onDrawn: (stroke: string) => void;
  /** The ink and nothing else, for the picture of it. */
  readonly area: RefObject<ViewInstance | null>;
}

/** Nearer points than this make a line no smoother. */
const leastDistance = 3;

/** Takes what is drawn with a finger, a pen or a mouse. */
export function SignPad({ title, strokes, onDrawn, area }: SignPadProps) {
  const { grey4 } = useColorTheme();
  const [points, setPoints] = useState<readonly InkPoint[]>([]);
  const move = ({ nativeEvent: { locationX: x, locationY: y, timestamp: time } }: GestureResponderEvent) =>
    setPoints((drawn) => {
      const last = drawn.at(-1);
      const isNear = last !== undefined && Math.hypot(x - last.x, y - last.y) < leastDistance;
      return isNear ? drawn : [...drawn, { x, y, time }];
    });
  const finish = () => {
    if (points.length > 0) onDrawn(strokeShape(points));
    setPoints([]);
  };
  return (
    <View style={styles.pad}>
      <SarvoText.body2 textAlign="center" style={styles.title}>
        {title}
      </SarvoText.body2>
      <View
        aria-label={title}
        role="img"
        testID="__signPad__"
        style={[styles.area, { borderColor: grey4 }, notScrolling]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={move}
        onResponderMove={move}
        onResponderRelease={finish}
        onResponderTerminate={finish}
      >
        <View ref={area} collapsable={false} style={styles.ink}>
          <Svg width="100%" height="100%">
            {strokes.map((stroke, index) => (
              <Path key={String(index)} d={stroke} />
            ))}
            {points.length > 0 && <Path d={strokeShape(points)} />}
          </Svg>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { flex: 1 },
  title: { padding: spacing.m },
  area: {
    flex: 1,
    marginHorizontal: spacing.m,
    borderWidth: 1,
    borderRadius: radius.s,
    overflow: 'hidden',
    userSelect: 'none',
  },
  ink: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
// For browsers, which would take a stroke for a wish to see more of the page.
const notScrolling = { touchAction: 'none' } as object;
