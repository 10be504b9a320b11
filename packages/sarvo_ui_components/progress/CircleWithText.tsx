/*
 * Draws a text in white on a disc of the theme's primary colour.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoText, useColorTheme } from 'sarvo_ui';

/** A red disc with a count in it. */
export function CircleWithText({ text }: { readonly text: string }) {
  const { primary, white } = useColorTheme();
  return (
    <View style={[styles.circle, { backgroundColor: primary }]}>
      <SarvoText.caption2 color={white}>{text}</SarvoText.caption2>
    </View>
  );
}

/**
 * A short text gets a circle of 20 by 20; a longer one pushes the width past minWidth and makes a
 * pill.
 */
const styles = StyleSheet.create({
  circle: {
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
