import { Pressable, StyleSheet } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { SarvoProgressIndicator } from '../progress/SarvoProgressIndicator.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

export interface ButtonProps {
  readonly text: string;
  /** Without it the button is disabled. */
  readonly onPressed?: (() => void) | undefined;
  /** Shows a spinner in place of the label and ignores taps. */
  readonly isLoading?: boolean | undefined;
  readonly testID?: string | undefined;
}

interface PillButtonProps extends ButtonProps {
  readonly fill: Color;
  readonly pressedFill: Color;
  readonly border?: Color;
  readonly textColor: Color;
  readonly spinnerColor: Color;
}

export function PillButton({
  text,
  onPressed,
  isLoading = false,
  testID,
  fill,
  pressedFill,
  border,
  textColor,
  spinnerColor,
}: PillButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={text}
      aria-busy={isLoading}
      aria-disabled={isLoading || onPressed === undefined}
      // A loading button keeps the keyboard's focus, which a disabled one would lose.
      disabled={onPressed === undefined && !isLoading}
      onPress={isLoading ? undefined : onPressed}
      testID={testID}
      style={({ pressed }) => {
        const backgroundColor = pressed && !isLoading ? pressedFill : fill;
        return [styles.pill, { backgroundColor, borderColor: border ?? backgroundColor }];
      }}
    >
      {isLoading ? (
        <SarvoProgressIndicator width={16} height={16} strokeWidth={1} color={spinnerColor} />
      ) : (
        <SarvoText.button1 color={textColor} textAlign="center">
          {text}
        </SarvoText.button1>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'stretch',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m - 1,
    paddingVertical: spacing.xs,
    // Also in the colour of the fill: where customers choose the colours, there is no fill to show the button's shape.
    borderWidth: 1,
    borderRadius: 20,
  },
});
