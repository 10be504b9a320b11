import { useContext, useRef, useState } from 'react';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextInputSelectionChangeEvent,
  View,
} from 'react-native';
import { useLatest } from 'sarvo_bloc';
import { useControlNames } from '../../utils/useControlNames.ts';
import { IsOutOfReach } from './IsOutOfReach.ts';
import { revealAboveKeyboard } from './revealAboveKeyboard.ts';
import { caretAfter, isSameSelection, type TextSelection } from './TextEdit.ts';
import type { TextHostProps } from './TextHostProps.ts';
import { typing } from './typing.ts';

/** The phone's text field. */
export function TextHost(props: TextHostProps) {
  const {
    field,
    controller,
    format,
    onEdited,
    onTap,
    isEnabled,
    isReadOnly,
    toolbarOptions,
    scrollPadding,
    name,
    isInvalid,
    describedBy,
    ...passedOn
  } = props;
  const { done } = useControlNames();
  const isOutOfReach = useContext(IsOutOfReach);
  const { text } = useLatest(controller.changes, () => controller.value);
  // Set only after a text was changed by its format: the phone holds the caret there for as long as it is.
  const [caret, setCaret] = useState<TextSelection>();
  const typedSelection = useRef<TextSelection>(undefined);

  const isButton = isReadOnly && onTap !== undefined;
  const onChange = ({ nativeEvent }: TextInputChangeEvent) => {
    typing.next();
    // The phone puts the text back by itself.
    if (isReadOnly || isOutOfReach) return;
    const { end } = nativeEvent.selection ?? caretAfter(controller.value, nativeEvent.text);
    // Android says that what took the place of a selection is selected, and takes that back at once.
    const selection = { start: end, end };
    const shown = format({ text: nativeEvent.text, selection });
    typedSelection.current = selection;
    onEdited(shown);
    setCaret(shown.text === nativeEvent.text ? undefined : shown.selection);
  };
  const onSelectionChange = ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) => {
    // The phone tells where the caret stood before the format moved it.
    const isOfEdit = typedSelection.current && isSameSelection(typedSelection.current, selection);
    typedSelection.current = undefined;
    if (isOfEdit) return;
    setCaret(undefined);
    controller.value = { text: controller.text, selection };
  };

  const onFocus: TextInputProps['onFocus'] = (event) => {
    props.onFocus?.(event);
    const reveal = () => {
      if (field.current?.isFocused()) revealAboveKeyboard(field.current, scrollPadding);
    };
    if (Keyboard.isVisible()) return reveal();
    const opening = Keyboard.addListener('keyboardDidShow', () => {
      opening.remove();
      reveal();
    });
  };

  const hidesMenu = toolbarOptions && !Object.values(toolbarOptions).includes(true);
  const input = (
    <TextInput
      allowFontScaling={false}
      {...passedOn}
      ref={field}
      value={text}
      selection={caret}
      // One that takes no typing for a while stays editable: phones would take its keyboard, and not bring it back.
      editable={isEnabled && !isButton}
      aria-label={name}
      autoCapitalize="none"
      autoCorrect={false}
      // Stands above iPhones' number keys, in English if it isn't given.
      inputAccessoryViewButtonLabel={done}
      submitBehavior={props.multiline ? 'newline' : 'submit'}
      contextMenuHidden={hidesMenu}
      underlineColorAndroid="transparent"
      onPress={onTap}
      onFocus={onFocus}
      onChange={onChange}
      onSelectionChange={onSelectionChange}
    />
  );
  if (!isButton) return input;
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-valuetext={text}
      disabled={!isEnabled}
      onPress={onTap}
      style={styles.area}
    >
      <View style={styles.line}>{input}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  line: { flexDirection: 'row', pointerEvents: 'none' },
});
