import { type RefObject, useState } from 'react';
import {
  type GestureResponderEvent,
  type LayoutRectangle,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { type InkPoint, strokeShape } from '../../domain/consent/strokeShape.ts';
import { usePenKeys } from './usePenKeys.ts';

interface SignPadProps {
  readonly title: string;
  /** Shown to whoever comes with the keyboard. */
  readonly keysHint: string;
  readonly strokes: readonly string[];
  readonly onDrawn: (stroke: string) => void;
  /** The ink and nothing else, for the picture of it. */
  readonly area: RefObject<ViewInstance | null>;
}

/** Nearer points than this make a line no smoother. */
const leastDistance = 3;

/** Takes what is drawn with a finger, a pen, a mouse or the arrow keys. */
export function SignPad({ title, keysHint, strokes, onDrawn, area }: SignPadProps) {
  const { grey4 } = useColorTheme();
  const [points, setPoints] = useState<readonly InkPoint[]>([]);
  const [size, setSize] = useState<LayoutRectangle>();
  const [hasKeys, setHasKeys] = useState(false);
  const movePen = (point: InkPoint) =>
    setPoints((drawn) => {
      const last = drawn.at(-1);
      const isNear = last !== undefined && Math.hypot(point.x - last.x, point.y - last.y) < leastDistance;
      return isNear ? drawn : [...drawn, point];
    });
  const move = ({ nativeEvent: { locationX: x, locationY: y, timestamp: time } }: GestureResponderEvent) =>
    movePen({ x, y, time });
  const finish = () => {
    if (points.length > 0) onDrawn(strokeShape(points));
    setPoints([]);
  };
  const keys = usePenKeys({ size, isBlank: strokes.length === 0, onMoved: movePen, onLifted: finish });
  return (
    <View style={styles.pad}>
      <SarvoText.body2 textAlign="center" style={styles.title}>
        {hasKeys ? `${title}. ${keysHint}` : title}
      </SarvoText.body2>
      <View
        aria-label={`${title}. ${keysHint}`}
        role="application"
        tabIndex={0}
        testID="__signPad__"
        style={[styles.area, { borderColor: grey4 }, notScrolling]}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onKeyDown={keys.onKeyDown}
        onKeyUp={(event) => {
          // The first that it hears is the Tab key that led here.
          setHasKeys(true);
          keys.onKeyUp(event);
        }}
        onBlur={keys.onBlur}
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
