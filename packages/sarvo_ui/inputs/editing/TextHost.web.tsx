import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputKeyPressEvent } from 'react-native';
import type { TextEdit } from './TextEdit.ts';
import type { TextHostProps } from './TextHostProps.ts';
import type { ToolbarOptions } from './ToolbarOptions.ts';
import { whenReleased } from './whenReleased.ts';

/** iPhones enlarge the page at a field with smaller letters, and leave it so. */
const smallestLetters = globalThis.CSS?.supports('-webkit-touch-callout', 'none') ? 16 : 0;

/**
 * The browser's text field. The field keeps its own text and is written to only where the shown text
 * differs: a value that React puts back moves the caret to the end and breaks the letter being composed.
 */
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
    keyboardType,
    ...passedOn
  } = props;
  const isComposing = useRef(false);
  const { fontSize = 0 } = StyleSheet.flatten(passedOn.style) ?? {};

  const read = () => {
    const input = inputOf(field);
    const typed = { text: input.value, selection: selectionIn(input) };
    const shown = format(typed);
    // A letter in the making is left alone; what it must not become is sorted out once it is done.
    if (isComposing.current && shown.text !== typed.text) return;
    onEdited(shown);
    show(input, controller.value);
  };
  const readComposed = useEffectEvent(() => {
    if (inputOf(field).value !== controller.text) read();
  });

  useLayoutEffect(() => {
    const input = inputOf(field);
    show(input, controller.value);
    const changes = controller.changes.subscribe(() => show(input, controller.value));
    const listening = new AbortController();
    const { signal } = listening;
    const onBeforeInput = () => {
      if (isComposing.current) return;
      controller.value = { text: controller.text, selection: selectionIn(input) };
    };
    const onCompositionStart = () => {
      isComposing.current = true;
    };
    const onCompositionEnd = () => {
      isComposing.current = false;
      readComposed();
    };
    input.addEventListener('beforeinput', onBeforeInput, { signal });
    input.addEventListener('compositionstart', onCompositionStart, { signal });
    input.addEventListener('compositionend', onCompositionEnd, { signal });
    return () => {
      changes.unsubscribe();
      listening.abort();
    };
  }, [field, controller]);

  useLayoutEffect(() => refuse(inputOf(field), toolbarOptions), [field, toolbarOptions]);

  useLayoutEffect(() => {
    const input = field.current;
    return () => {
      // React Native Web holds on to the field that had the focus last, and so to all that its screen knew.
      if (input?.isFocused()) TextInput.State.blurTextInput(input);
    };
  }, [field]);

  useLayoutEffect(() => {
    const input = inputOf(field);
    input.style.scrollMargin = `${scrollPadding}px`;
    // The caret and the field's own border show the focus.
    input.style.outline = 'none';
    // The type "email" has no selection and drops blanks, so only the keyboard is asked for.
    if (keyboardType === 'email-address') input.inputMode = 'email';
  }, [field, scrollPadding, keyboardType]);

  const onKeyPress = (event: TextInputKeyPressEvent) => {
    if (!isReadOnly || onTap === undefined || !/^( |Enter)$/.test(event.nativeEvent.key)) return;
    event.preventDefault();
    onTap();
  };
  const isFocused = () => field.current?.isFocused() === true;
  const attributes = {
    disabled: !isEnabled,
    'aria-label': name,
    'aria-invalid': isInvalid,
    'aria-describedby': describedBy,
    'aria-haspopup': isReadOnly && onTap ? 'dialog' : undefined,
    onClick: isEnabled ? onTap : undefined,
  };
  return (
    <TextInput
      {...passedOn}
      {...attributes}
      ref={field}
      style={[passedOn.style, fontSize < smallestLetters && { fontSize: smallestLetters }]}
      keyboardType={keyboardType === 'email-address' ? undefined : keyboardType}
      readOnly={isReadOnly}
      autoCapitalize="none"
      autoCorrect={false}
      blurOnSubmit={false}
      onFocus={(event) => whenReleased(() => props.onFocus?.(event), isFocused)}
      onBlur={(event) =>
        whenReleased(
          () => props.onBlur?.(event),
          () => !isFocused(),
        )
      }
      onKeyPress={onKeyPress}
      onChange={read}
    />
  );
}

function inputOf(field: RefObject<TextInputInstance | null>): HTMLInputElement {
  return field.current as unknown as HTMLInputElement;
}

function selectionIn(input: HTMLInputElement): TextEdit['selection'] {
  const end = input.selectionEnd ?? input.value.length;
  return { start: input.selectionStart ?? end, end };
}

function show(input: HTMLInputElement, { text, selection }: TextEdit): void {
  if (input.value === text) return;
  input.value = text;
  // Selecting in a field without focus would give it the focus on some phones.
  if (input === document.activeElement) input.setSelectionRange(selection.start, selection.end);
}

/** The browser's own menu can't be changed, so what it must not offer does nothing. */
function refuse(input: HTMLInputElement, options: ToolbarOptions | undefined): () => void {
  const actions = (['copy', 'cut', 'paste'] as const).filter((action) => options?.[action] === false);
  const stop = (event: Event) => event.preventDefault();
  for (const action of actions) input.addEventListener(action, stop);
  return () => {
    for (const action of actions) input.removeEventListener(action, stop);
  };
}
