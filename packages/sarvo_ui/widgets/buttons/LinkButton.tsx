/*
 * Draws a button that looks like a line of coloured text and gets a fill only while it is pressed.
 * The caller's padding comes after the button's own style and the pressed fill comes last.
 */
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface LinkButtonProps {
  readonly text: string;
  /** Begins with the text, and says what it leads to where many links have the same one. */
  readonly label?: string;
  /**
   * Left out, the button is disabled, though its text keeps the same colour.
   */
  readonly onPressed?: (() => void) | undefined;
  readonly padding?: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingVertical'>;
  readonly testID?: string;
}

/**
 * Without `label`, a screen reader takes the button's name from the text inside it.
 */
export function LinkButton({ text, label, onPressed, padding, testID }: LinkButtonProps) {
  const { highlight, textInfo } = useColorTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={onPressed === undefined}
      onPress={onPressed}
      testID={testID}
      style={({ pressed }) => [styles.button, padding, pressed && { backgroundColor: highlight }]}
    >
      <SarvoText.body2 color={textInfo} textAlign="center">
        {text}
      </SarvoText.body2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderRadius: radius.s,
  },
});
