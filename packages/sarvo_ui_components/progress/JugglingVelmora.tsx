import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { type Color, nativeDriver, useColorTheme } from 'sarvo_ui';
import { Mascot } from './Mascot.tsx';

const size = 200;
const reach = 62;
const height = 92;
const steps = 24;
/** The share of a round that a ball is in the air. */
const inTheAir = 0.75;

/** The app's figure juggles three balls. */
export function JugglingVelmora() {
  const { warning, info, success } = useColorTheme();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = { toValue: 1, duration: 1800, easing: Easing.linear, ...nativeDriver };
    const loop = Animated.loop(Animated.timing(time, round));
    loop.start();
    return () => loop.stop();
  }, [time]);
  return (
    <View style={styles.stage}>
      <Mascot pose="cheer" size={140} />
      {[warning, info, success].map((color, index) => (
        <Ball key={color} time={time} start={index / 3} color={color} />
      ))}
    </View>
  );
}

interface BallProps {
  readonly time: Animated.Value;
  /** Where on its round the ball begins, from 0 to 1. */
  readonly start: number;
  readonly color: Color;
}

function Ball({ time, start, color }: BallProps) {
  const inputRange = Array.from({ length: steps + 1 }, (_, step) => step / steps);
  const places = inputRange.map((moment) => placeAt((moment + start) % 1));
  const transform = [
    { translateX: time.interpolate({ inputRange, outputRange: places.map(({ x }) => x) }) },
    { translateY: time.interpolate({ inputRange, outputRange: places.map(({ y }) => y) }) },
  ];
  return <Animated.View style={[styles.ball, { backgroundColor: color, transform }]} />;
}

/** Up from one hand in a wide arc, then from the other hand back to the first. */
function placeAt(moment: number) {
  const way = moment < inTheAir ? moment / inTheAir : (1 - moment) / (1 - inTheAir);
  const arc = moment < inTheAir ? height : -10;
  return { x: reach * (2 * way - 1), y: -arc * 4 * way * (1 - way) };
}

const styles = StyleSheet.create({
  stage: { width: size, height: size, alignItems: 'center', justifyContent: 'flex-end' },
  ball: {
    position: 'absolute',
    top: 96,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: '#383838',
  },
});
