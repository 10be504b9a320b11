/*
 * Shows a phone number in the mask of its country and tells the owner its digits. The controller
 * holds the text as shown. Typing passes through the formatter on its way there, and numbers set
 * by the owner, through value or the controller, are written again by show. After the start, value
 * matters only while the field is empty, so it can't overwrite what was typed.
 */
import { type ReactNode, useId, useState } from 'react';
import { View } from 'react-native';
import type { PhoneNumberConfig } from 'sarvo_shared_core';
import {
  EditableText,
  enter,
  type FocusNode,
  InputDecorator,
  InputHelpText,
  inputColors,
  onlyDigits,
  spacing,
  type TextEditingController,
  useColorTheme,
  useController,
  useFocusNode,
  useHasFocus,
  useOwnerUpdate,
  useStart,
  useSubscription,
  useText,
} from 'sarvo_ui';
import { PhoneTextInputFormatter } from './PhoneTextInputFormatter.ts';

export interface PhoneTextFieldProps {
  /**
   * Read when the field is first drawn. Its pattern decides when a pasted number is whole, and its
   * national mobile mask how digits are written.
   */
  readonly phoneNumbers: PhoneNumberConfig;
  readonly label: string;
  /** Shown at first, and when the owner gives another one while the field is empty. */
  readonly value?: string | undefined;
  /**
   * Any string marks the field as wrong, an empty one too; only undefined means that there is no
   * error.
   */
  readonly errorText?: string | undefined;
  /** A button at the end of the field. */
  readonly suffixIcon?: ReactNode;
  /** Stays the owner's. */
  readonly controller?: TextEditingController | undefined;
  /** Called with the digits alone. */
  readonly onChanged: (digits: string) => void;
  /** The keyboard's action key was pressed. */
  readonly onEditingComplete?: (() => void) | undefined;
  readonly onFocusChanged?: ((focusNode: FocusNode) => void) | undefined;
  readonly enabled?: boolean;
  readonly scrollPadding?: number;
  readonly testID?: string | undefined;
}

/** A phone number in its country's form. */
export function PhoneTextField(props: PhoneTextFieldProps) {
  const { phoneNumbers, label, value = '', errorText, suffixIcon, enabled = true } = props;
  const colors = useColorTheme();
  const errorId = useId();
  // Made once, so the field keeps the first phoneNumbers it was given. Another country needs a new
  // field, for example through another key.
  const [formatter] = useState(() => new PhoneTextInputFormatter(phoneNumbers));
  const controller = useController(props.controller);
  const focusNode = useFocusNode();
  const hasFocus = useHasFocus(focusNode);
  const text = useText(controller);

  // Enters the number as if it were typed, so "0901 234 567" or a number with its country code
  // ends up in the same form as typed digits.
  const show = (number: string) => {
    controller.text = enter(formatter, number).text;
  };
  // A text that the owner's controller already has goes before value.
  useStart(() => show(controller.text || value));
  // Writing the text changes the controller again from within its own listener. The check ends
  // this, because a text in the mask's form is left alone.
  useSubscription(controller.changes, () => {
    // What the customer types has been written that way; the owner may give any number.
    if (!formatter.isFormatted(controller.text)) show(controller.text);
  });
  useSubscription(focusNode.changes, () => props.onFocusChanged?.(focusNode));
  // Value must have changed as well. Otherwise a customer who empties the field would get the old
  // number back at the next render.
  useOwnerUpdate(props, (previous) => {
    if (value !== (previous.value ?? '') && controller.text === '') show(value);
  });

  const isError = errorText !== undefined;
  return (
    <View testID={props.testID} style={{ paddingHorizontal: spacing.m }}>
      <InputDecorator
        hasFocus={hasFocus}
        isFilled={text !== ''}
        decoration={{
          label,
          ...inputColors(colors, { isError, hasFocus, enabled }),
          labelColor: hasFocus ? colors.textInfo : colors.textSecondary,
          trailing: suffixIcon,
        }}
      >
        <EditableText
          controller={controller}
          focusNode={focusNode}
          label={label}
          enabled={enabled}
          keyboardType="phone-pad"
          autofillHints={['telephoneNumber']}
          inputFormatters={[formatter]}
          scrollPadding={props.scrollPadding}
          isError={isError}
          describedBy={isError ? errorId : undefined}
          onChanged={(typed) => props.onChanged(onlyDigits(typed))}
          onEditingComplete={props.onEditingComplete}
        />
      </InputDecorator>
      <InputHelpText id={errorId} text={errorText ?? ''} isError />
    </View>
  );
}
