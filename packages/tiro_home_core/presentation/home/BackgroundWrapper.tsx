import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { spacing, useColorTheme } from 'sarvo_ui';

/** The top of the page, where the white of the bar above runs out into the grey. */
export function BackgroundWrapper({ children }: { readonly children: ReactNode }) {
  const { white, backgroundGrey } = useColorTheme();
  const id = useId();
  return (
    <View style={styles.top}>
      <Svg width="100%" height={90} style={[styles.background]} aria-hidden>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={white} />
            <Stop offset="1" stopColor={backgroundGrey} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A block that has nothing to show leaves this room to the next.
  top: { paddingTop: spacing.m },
  background: { position: 'absolute', top: 0, left: 0 },
});
