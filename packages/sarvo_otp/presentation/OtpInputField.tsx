import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  digitFormatter,
  EditableText,
  edit,
  type FocusNode,
  InputField,
  InputText,
  inserted,
  onlyDigits,
  spacing,
  type TextEditingController,
  type TextInputFormatter,
  useHasFocus,
  useMistyped,
  useText,
} from 'sarvo_ui';
import { OtpCodeHelper } from '../domain/OtpCodeHelper.ts';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';

interface OtpInputFieldProps {
  readonly controller: TextEditingController;
  readonly focusNode: FocusNode;
  readonly onChanged: (code: string) => void;
  readonly requiresFixedLengthCode: boolean;
  readonly length: number;
  /** Where codes differ in length. */
  readonly shortest?: number | undefined;
  readonly isEnabled: boolean;
  readonly autofocus: boolean;
}

/** Where a one-time code is typed: a box for each digit, or a line where codes differ in length. */
export function OtpInputField(props: OtpInputFieldProps) {
  return props.requiresFixedLengthCode ? <FixedLengthField {...props} /> : <DynamicLengthField {...props} />;
}

function FixedLengthField({
  controller,
  focusNode,
  onChanged,
  length,
  isEnabled,
  autofocus,
}: OtpInputFieldProps) {
  const l10n = useL10n(L10nSarvoOtp);
  const code = useText(controller);
  const hasFocus = useHasFocus(focusNode);
  return (
    <View style={styles.area}>
      <View aria-hidden style={styles.boxes}>
        {Array.from({ length }, (_, index) => (
          <InputField
            key={String(index)}
            value={code[index]}
            isActive={hasFocus && index === code.length}
            isEnabled={isEnabled}
          />
        ))}
      </View>
      <View style={styles.field}>
        <EditableText
          controller={controller}
          focusNode={focusNode}
          label={l10n.otpDynamicLengthInputLabel}
          // A disabled field would lose the focus, and the keyboard with it, while the code is checked.
          isReadOnly={!isEnabled}
          autoFocus={autofocus}
          inputFormatters={[pastedCode(length, length), digitsAtEnd(length)]}
          keyboardType="number-pad"
          autofillHints={['oneTimeCode']}
          inputKey="__otpTextField__"
          onChanged={onChanged}
          style={styles.text}
        />
      </View>
    </View>
  );
}

function DynamicLengthField({ controller, focusNode, onChanged, ...code }: OtpInputFieldProps) {
  const { length, shortest = length, isEnabled } = code;
  const l10n = useL10n(L10nSarvoOtp);
  const value = useText(controller);
  const { isMistyped, onFocusChanged } = useMistyped({ value, isRight: value.length >= shortest });
  return (
    <InputText
      controller={controller}
      focusNode={focusNode}
      label={l10n.otpDynamicLengthInputLabel}
      isReadOnly={!isEnabled}
      maxLength={length}
      showCounter={false}
      inputFormatters={[pastedCode(shortest, length), digitFormatter]}
      keyboardType="number-pad"
      autofillHints={['oneTimeCode']}
      inputKey="__otpTextField__"
      isError={isMistyped}
      helpText={isMistyped ? l10n.otpTooShort(shortest) : ''}
      onChanged={onChanged}
      onFocusChanged={onFocusChanged}
    />
  );
}

/** A wrong code costs a try, so nothing is taken of a text that has none. */
const pastedCode = (shortest: number, longest: number): TextInputFormatter => ({
  formatEditUpdate(before, after) {
    const pasted = inserted(before, after);
    // The keyboard may write some digits at once.
    if (/^\d?$/.test(pasted) || (/^\d+$/.test(after.text) && after.text.length <= longest)) return after;
    const code = OtpCodeHelper.getPastedCode(pasted, shortest, longest);
    return code === '' ? before : edit(code);
  },
});

/**
 * The boxes show no caret, so a tap on one of them must not make the next digit come before others,
 * and a code that is pasted counts whole, whatever was typed before.
 */
const digitsAtEnd = (length: number): TextInputFormatter => ({
  formatEditUpdate({ text: old }, { text, selection: { start } }) {
    const isTyped = text.slice(0, start - 1) + text.slice(start) === old;
    return edit(isTyped ? old + onlyDigits(text.slice(start - 1, start)) : onlyDigits(text).slice(-length));
  },
});

const styles = StyleSheet.create({
  area: { alignSelf: 'center', maxWidth: '100%', paddingHorizontal: spacing.m },
  boxes: { flexDirection: 'row', gap: 12 },
  // As good as invisible: fields that are wholly so take no taps on some phones.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02 },
  text: { color: 'transparent' },
});
