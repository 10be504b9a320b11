import { useContext, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { asSeen, withPlainDigits } from 'sarvo_shared_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { BoxInset } from '../decoration/BoxInset.ts';
import { type AutofillHint, autoComplete, isPassword } from './autofillHints.ts';
import type { FocusNode } from './FocusNode.ts';
import { nextField, placeField } from './fieldOrder.ts';
import { lengthLimit } from './lengthLimit.ts';
import { rewritten, type TextEdit, type TextInputFormatter } from './TextEdit.ts';
import type { TextEditingController } from './TextEditingController.ts';
import { TextHost } from './TextHost';
import type { ToolbarOptions } from './ToolbarOptions.ts';

export interface EditableTextProps {
  readonly controller: TextEditingController;
  readonly focusNode: FocusNode;
  /** What a screen reader calls the field. */
  readonly label?: string | undefined;
  readonly enabled?: boolean;
  /** Shows its text and takes no typing. */
  readonly isReadOnly?: boolean;
  readonly obscureText?: boolean;
  readonly autoFocus?: boolean;
  readonly hintText?: string | undefined;
  readonly maxLength?: number | undefined;
  /** For a text of several lines: as many show at least, and at most. */
  readonly lines?: readonly [number, number] | undefined;
  readonly inputFormatters?: readonly TextInputFormatter[];
  readonly keyboardType?: TextInputProps['keyboardType'];
  /** What the keyboard's action key does; "next" goes on to the next field. */
  readonly textInputAction?: 'next' | 'done' | 'search' | undefined;
  readonly autofillHints?: readonly AutofillHint[] | undefined;
  readonly toolbarOptions?: ToolbarOptions | undefined;
  readonly scrollPadding?: number;
  readonly isError?: boolean;
  /** The id of the text that explains the field. */
  readonly describedBy?: string | undefined;
  /** Called with the shown text after every edit; not for texts that the controller was given. */
  readonly onChanged?: ((text: string) => void) | undefined;
  /** The keyboard's action key was pressed, and the field has given up the focus. */
  readonly onEditingComplete?: ((text: string) => void) | undefined;
  readonly onTap?: (() => void) | undefined;
  readonly style?: TextInputProps['style'];
  readonly inputKey?: string | undefined;
}

/** The bare text that every field of the kit is drawn around. */
export function EditableText(props: EditableTextProps) {
  const { controller, focusNode, inputFormatters = [], maxLength, onChanged, onEditingComplete } = props;
  const { enabled = true, isReadOnly = false, keyboardType, lines } = props;
  // The only key of iPhones' number keys that is no digit says "done", and stands above them.
  const isDoneAbove = Platform.OS === 'ios' && /pad$|^numeric$/.test(keyboardType ?? '');
  const textInputAction = isDoneAbove ? 'done' : (props.textInputAction ?? 'done');
  const colors = useColorTheme();
  const { body2 } = useTextStyleTheme();
  const inset = useContext(BoxInset);
  const field = useRef<TextInputInstance>(null);

  const takesText = enabled && !isReadOnly;
  useLayoutEffect(() => {
    if (field.current) return placeField({ field: field.current, focusNode, takesText });
  }, [focusNode, takesText]);
  useLayoutEffect(() => {
    if (field.current) return focusNode.attach(field.current);
  }, [focusNode]);

  // Customers sign in by their phone number, too.
  const mayBeNumber = /pad$|^num/.test(keyboardType ?? '') || props.autofillHints?.includes('username');
  const write = mayBeNumber ? (text: string) => withPlainDigits(asSeen(text)) : asSeen;
  const format = (typed: TextEdit): TextEdit => {
    const limit = maxLength === undefined ? [] : [lengthLimit(maxLength)];
    return [...inputFormatters, ...limit].reduce(
      (value, formatter) => formatter.formatEditUpdate(controller.value, value),
      isPassword(props.autofillHints) ? typed : rewritten(typed, write),
    );
  };
  const onEdited = (shown: TextEdit) => {
    controller.value = shown;
    onChanged?.(shown.text);
  };
  const onSubmitEditing = () => {
    const next = textInputAction === 'next' && field.current ? nextField(field.current) : undefined;
    next?.requestFocus();
    focusNode.unfocus();
    onEditingComplete?.(controller.text);
  };

  return (
    <TextHost
      field={field}
      controller={controller}
      format={format}
      onEdited={onEdited}
      onTap={props.onTap}
      isEnabled={enabled}
      isReadOnly={isReadOnly}
      toolbarOptions={props.toolbarOptions}
      scrollPadding={props.scrollPadding ?? 20}
      name={props.label}
      isInvalid={props.isError ?? false}
      describedBy={props.describedBy}
      autoComplete={autoComplete(props.autofillHints)}
      autoFocus={props.autoFocus}
      cursorColor={colors.grey1}
      enterKeyHint={lines ? 'enter' : textInputAction}
      multiline={lines !== undefined}
      keyboardType={keyboardType}
      placeholder={props.hintText}
      placeholderTextColor={colors.textSecondary}
      secureTextEntry={props.obscureText}
      testID={props.inputKey}
      onFocus={() => focusNode.report(true)}
      onBlur={() => focusNode.report(false)}
      onSubmitEditing={onSubmitEditing}
      style={[
        styles.line,
        // The whole box can be tapped; what stands before the text shows through.
        inset > 0 && { alignSelf: 'stretch', marginHorizontal: -inset, paddingHorizontal: inset },
        body2,
        { color: enabled ? colors.textPrimary : colors.textSecondary },
        lines && severalLines(lines, body2.lineHeight ?? 20),
        props.style,
      ]}
    />
  );
}

/** The room above and below the first line is that of a field with one. */
const lineInset = 16;

function severalLines([least, most]: readonly [number, number], lineHeight: number) {
  return {
    minHeight: least * lineHeight + 2 * lineInset,
    maxHeight: most * lineHeight + 2 * lineInset,
    paddingVertical: lineInset,
    textAlignVertical: 'top',
    // Browsers let the field grow with its text only when asked to.
    fieldSizing: 'content',
  } as const;
}

const styles = StyleSheet.create({
  line: { flex: 1, minWidth: 0, padding: 0 },
});
