/*
 * Draws its children clipped to a circle sized by the window, with a ring in the given colour, or
 * in the grey of the ground where none is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Color, useColorTheme } from 'sarvo_ui';

interface RoundFrameProps {
  readonly children?: ReactNode;
  /** Of the ring around it. */
  readonly color?: Color;
  readonly testID?: string;
}

/** A face is shown in a circle, live and taken. */
export function RoundFrame({ children, color, testID }: RoundFrameProps) {
  const { grey7 } = useColorTheme();
  const { width, height } = useWindowDimensions();
  // The smallest bound wins, so the circle fits narrow and low windows alike: 400 by 800 gives
  // min(320, 400, 360) = 320, with a radius of 160.
  const size = Math.min(0.8 * width, 0.5 * height, largest);
  return (
    <View
      testID={testID}
      style={[
        styles.frame,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: grey7,
          borderColor: color ?? grey7,
        },
      ]}
    >
      {children}
    </View>
  );
}

const largest = 360;

const styles = StyleSheet.create({ frame: { overflow: 'hidden', borderWidth: 6 } });
