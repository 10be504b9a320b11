/*
 * Draws a compact filled button with colours from the theme, where fill and border share one
 * colour so that the border does not stand out.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface SmallButtonProps {
  readonly text: string;
  readonly onPressed?: (() => void) | undefined;
  readonly testID?: string;
}

/** A filled button as wide as its label. */
export function SmallButton({ text, onPressed, testID }: SmallButtonProps) {
  const { primary, primaryDark, grey6, textInverse } = useColorTheme();
  // Grey marks a button without a handler. Such a button is disabled and so never pressed, which
  // keeps `primaryDark` for working ones.
  const fill = onPressed === undefined ? grey6 : primary;
  return (
    <Pressable
      role="button"
      disabled={onPressed === undefined}
      onPress={onPressed}
      testID={testID}
      style={({ pressed }) => {
        const backgroundColor = pressed ? primaryDark : fill;
        return [styles.pill, { backgroundColor, borderColor: backgroundColor }];
      }}
    >
      <SarvoText.button2 color={textInverse} textAlign="center">
        {text}
      </SarvoText.button2>
    </Pressable>
  );
}

/**
 * The border of 1 makes up for the 1 taken off the padding, so the label stands `spacing.m` from
 * the outer edge.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    paddingHorizontal: spacing.m - 1,
    paddingVertical: spacing.s - 1,
    borderWidth: 1,
    borderRadius: 100,
  },
});
