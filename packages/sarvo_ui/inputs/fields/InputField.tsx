/*
 * Draws one box of a code from its props alone: the character if there is one, otherwise a
 * blinking caret while the box waits for input. It takes no text itself and reports nothing, so
 * whoever draws the boxes must keep the characters and say which box is active.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { inputColors } from '../decoration/inputColors.ts';

interface InputFieldProps {
  /** The one character that the box shows. */
  readonly value?: string | undefined;
  /** The box takes the next character. */
  readonly isActive: boolean;
  readonly isEnabled: boolean;
}

/** One box of a one-time code. It only draws: the text field lies over all boxes. */
export function InputField({ value, isActive, isEnabled }: InputFieldProps) {
  const colors = useColorTheme();
  // A disabled box never waits, even when it is active: it gets neither the border of the focus
  // nor a caret. An active box that already has a character keeps the border, but shows the
  // character in place of the caret.
  const isWaiting = isActive && isEnabled;
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: colors.white },
        { borderColor: inputColors(colors, { hasFocus: isWaiting, enabled: isEnabled }).borderColor },
      ]}
    >
      {value ? (
        <SarvoText.header5 color={isEnabled ? colors.textPrimary : colors.textSecondary}>
          {value}
        </SarvoText.header5>
      ) : (
        isWaiting && <Caret />
      )}
    </View>
  );
}

function Caret() {
  const { grey1 } = useColorTheme();
  const [isShown, setShown] = useState(true);
  useEffect(() => {
    // The updater gets the current state, so one interval serves for as long as the caret is
    // there. It is shown for 530 ms, then hidden for 530 ms.
    const blinking = setInterval(() => setShown((wasShown) => !wasShown), 530);
    return () => clearInterval(blinking);
  }, []);
  return isShown && <View style={[styles.caret, { backgroundColor: grey1 }]} />;
}

const styles = StyleSheet.create({
  box: {
    width: 44,
    flexShrink: 1,
    height: 60,
    borderWidth: 1,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caret: { width: 3, height: 24, borderRadius: 2 },
});
