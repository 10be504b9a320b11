import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewInstance } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { type Color, withOpacity } from '../../themes/colors.ts';
import { touchSize } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { RoundGauge } from '../../widgets/progress/RoundGauge.tsx';
import { SliderHost } from '../sliders/SliderHost';
import { follow, type Grip, pointAt, withinDial } from './turn.ts';

interface DialProps {
  /** Where the knob stands: degrees from 0 to 360, clockwise from the top. */
  readonly angle: number;
  /** Where the ring has a dot. */
  readonly marks?: readonly number[];
  readonly knobColor: Color;
  /** Of the line that leads to the knob, from the left to the right. */
  readonly lineColors: readonly [Color, Color];
  /** What a screen reader calls the dial. */
  readonly label: string;
  /** What is set, as it is read out. */
  readonly valueText: string;
  readonly onTurned: (angle: number) => void;
  /** A key or a screen reader turns it a step, up or down. */
  readonly onStep: (direction: 1 | -1) => void;
  /** Stands in and around the ring. */
  readonly children?: ReactNode;
  readonly testID?: string | undefined;
}

/** A value that is set by turning a knob around a ring. */
export function Dial(props: DialProps) {
  const { angle, marks = [], knobColor, lineColors, label, valueText, onTurned, onStep } = props;
  const { grey1 } = useColorTheme();
  const area = useRef<ViewInstance>(null);
  const grip = useRef<Grip>(undefined);
  const [isFocusShown, setFocusShown] = useState(false);

  const pull = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { left, top } = area.current?.getBoundingClientRect() ?? { left: 0, top: 0 };
    const held = grip.current ?? { turn: angle, isLost: false };
    grip.current = follow(held, pageX - left - middle, pageY - top - middle, ringRadius);
    if (!grip.current.isLost) onTurned(withinDial(grip.current.turn));
  };

  const knob = pointAt(angle, ringRadius, middle);
  return (
    <View ref={area} testID={props.testID} style={styles.dial}>
      <RoundGauge
        share={angle / 360}
        colors={lineColors}
        size={2 * ringRadius + lineWidth}
        lineWidth={lineWidth}
      />
      {marks.map((mark) => (
        <View key={mark} style={[styles.mark, pointAt(mark, ringRadius, middle)]} />
      ))}
      <View style={styles.content}>{props.children}</View>
      {/* Only the knob can be pulled; this one is for keys and screen readers. */}
      <View style={styles.host}>
        <SliderHost
          value={angle}
          min={0}
          max={360}
          label={label}
          valueText={valueText}
          isEnabled
          onStart={() => {}}
          onChange={onTurned}
          onEnd={() => {}}
          onStep={onStep}
          onFocusChanged={setFocusShown}
        />
      </View>
      <View
        aria-hidden
        onStartShouldSetResponder={() => true}
        // A page that scrolls must not take the knob out of the customer's hand.
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          grip.current = undefined;
          pull(event);
          // Android doesn't ask: it scrolls unless it is told not to.
          return true;
        }}
        onResponderMove={pull}
        testID="__dialKnob__"
        style={[styles.grip, knob, isFocusShown && { borderWidth: 2, borderColor: grey1 }]}
      >
        <View style={[styles.knob, { backgroundColor: knobColor }]} />
      </View>
    </View>
  );
}

/** The square that the dial takes. */
export const dialSize = 256;
const middle = dialSize / 2;
const lineWidth = 24;
const knobSize = 40;
const ringRadius = (dialSize - knobSize) / 2;
const gripSize = Math.max(touchSize, knobSize + 16);
const markSize = 8;

// Browsers scroll the page along, or select its texts, unless told otherwise; phones don't know the words.
const held = { touchAction: 'none', cursor: 'grab', userSelect: 'none' } as object;

const styles = StyleSheet.create({
  dial: { width: dialSize, height: dialSize, alignItems: 'center', justifyContent: 'center' },
  content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  mark: {
    position: 'absolute',
    width: markSize,
    height: markSize,
    margin: -markSize / 2,
    borderRadius: markSize / 2,
    backgroundColor: withOpacity('#000000', 0.3),
  },
  grip: {
    position: 'absolute',
    width: gripSize,
    height: gripSize,
    margin: -gripSize / 2,
    borderRadius: gripSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    ...held,
  },
  knob: {
    ...ownColors,
    width: knobSize,
    height: knobSize,
    borderRadius: knobSize / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
