/*
 * Draws a keypad of four rows and reports each press to the owner through DigitKeys. It keeps no
 * digits itself, so length and content are the owner's concern. The same callbacks also go to
 * useTypedDigits.
 */
import { useWindowDimensions, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { argb, SarvoIcon, SarvoText, touchSize, useColorTheme } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import type { DigitKeys } from './DigitKeys.ts';
import { BlankKey, KeyButton } from './KeyButton.tsx';
import { useTypedDigits } from './useTypedDigits';

/**
 * Zero is missing here because it shares the last row with the blank place and the delete key.
 */
const rows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
] as const;

/** The app's own keypad for PINs: the phone's keyboard never sees them. */
export function SecureNumericKeyboard(keys: DigitKeys) {
  const { onNumber, onBackspace } = keys;
  useTypedDigits(keys);
  const { white } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  // Low windows show what is typed, too.
  const height = Math.max(touchSize, Math.min(64, useWindowDimensions().height / 9));
  // The height is a ninth of the window, at most 64 and at least touchSize. A window 900 high
  // would give 100 and gets 64, so the four rows take 256.
  const row = { flexDirection: 'row', height } as const;
  // Used for the rows and for the single zero. The label is the digit as text, for screen readers.
  const digitKey = (digit: number) => (
    <KeyButton
      key={digit}
      label={String(digit)}
      testID={`__keyboardNum${digit}__`}
      onTap={() => onNumber(digit)}
    >
      <SarvoText.header4>{digit}</SarvoText.header4>
    </KeyButton>
  );
  return (
    <View style={{ backgroundColor: white }}>
      {rows.map((digits) => (
        <View key={digits[0]} style={row}>
          {digits.map(digitKey)}
        </View>
      ))}
      <View style={row}>
        <BlankKey />
        {digitKey(0)}
        <KeyButton label={l10n.deleteDigit} testID="__keyboardBackspace__" onTap={onBackspace}>
          <SarvoIcon name="keyboard_outline" color={argb(0xff000000)} />
        </KeyButton>
      </View>
    </View>
  );
}
