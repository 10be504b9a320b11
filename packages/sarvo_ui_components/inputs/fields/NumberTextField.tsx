import { useState } from 'react';
import type { TextStyle } from 'react-native';
import {
  EditableText,
  enter,
  InputDecorator,
  inputColors,
  onlyDigits,
  SarvoText,
  type TextEditingController,
  useColorTheme,
  useFocusNode,
  useHasFocus,
  useOwnerUpdate,
  useStart,
  useText,
} from 'sarvo_ui';
import { NumericTextInputFormatter } from './NumericTextInputFormatter.ts';

interface NumberTextFieldProps {
  /** Whose way of grouping digits is used. */
  readonly locale: string;
  readonly label?: string | undefined;
  /** The unit behind the number. */
  readonly suffixText?: string | undefined;
  readonly controller: TextEditingController;
  readonly style?: TextStyle;
  /** Called with the digits alone. */
  readonly onChanged?: ((digits: string) => void) | undefined;
}

/** A whole number, grouped while it is typed. */
export function NumberTextField(props: NumberTextFieldProps) {
  const { locale, label, suffixText, controller, style, onChanged } = props;
  const colors = useColorTheme();
  const focusNode = useFocusNode();
  const hasFocus = useHasFocus(focusNode);
  const text = useText(controller);
  const [formatter] = useState(() => new NumericTextInputFormatter(locale));
  const regroup = () => {
    const { text } = enter(formatter, controller.text);
    // A decimal mark at its end stays, or what is typed behind it would make the number larger.
    if (!controller.text.startsWith(text)) controller.text = text;
  };
  useStart(regroup);
  useOwnerUpdate(props, regroup);

  return (
    <InputDecorator
      hasFocus={hasFocus}
      isFilled={text !== ''}
      decoration={{
        label,
        ...inputColors(colors, { hasFocus }),
        suffix: suffixText && <SarvoText.body2 color={colors.textSecondary}>{suffixText}</SarvoText.body2>,
      }}
    >
      <EditableText
        controller={controller}
        focusNode={focusNode}
        label={label}
        keyboardType="numeric"
        inputFormatters={[formatter]}
        onChanged={(typed) => onChanged?.(onlyDigits(typed))}
        style={style}
      />
    </InputDecorator>
  );
}
