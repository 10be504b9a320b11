import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useColorTheme } from 'sarvo_ui';

/** Lets the white of the bar above run out into the grey of the page. */
export function BackgroundWrapper({ children }: { readonly children: ReactNode }) {
  const { white, backgroundGrey } = useColorTheme();
  const id = useId();
  return (
    <View>
      <Svg width="100%" height="100%" style={[StyleSheet.absoluteFill]} aria-hidden>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={white} />
            <Stop offset="0.4" stopColor={backgroundGrey} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}
