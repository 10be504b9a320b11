/*
 * Shows a labelled password field with an eye button and, below it, the message its validator
 * gave. The text lives in the controller, which the input edits and the form check reads; the
 * owner hears of typing through `onChanged`. The validator runs only when a surrounding SarvoForm
 * is checked, so without such a form no error appears. A message stays while the customer types,
 * until the next check replaces or clears it.
 */
import { useId, useState } from 'react';
import { View } from 'react-native';
import { useFocusAgain } from 'sarvo_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { InputDecorator } from '../decoration/InputDecorator.tsx';
import { InputHelpText } from '../decoration/InputHelpText.tsx';
import { SarvoInputDecoration } from '../decoration/SarvoInputDecoration.tsx';
import type { AutofillHint } from '../editing/autofillHints.ts';
import { EditableText, type EditableTextProps } from '../editing/EditableText.tsx';
import type { FocusNode } from '../editing/FocusNode.ts';
import { onlyInto } from '../editing/ToolbarOptions.ts';
import { useController, useFocusNode, useHasFocus, useText } from '../editing/useEditing.ts';
import { useFormField } from '../forms/FormState.tsx';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';

interface SecureInputTextProps extends Pick<EditableTextProps, 'scrollPadding' | 'textInputAction'> {
  readonly label: string;
  readonly onChanged: (text: string) => void;
  readonly initialValue?: string | undefined;
  /** What is wrong with the text, asked when the form is checked. */
  readonly validator?: ((text: string) => string | undefined) | undefined;
  /** Stays the owner's. */
  readonly focusNode?: FocusNode | undefined;
  readonly onFieldSubmitted?: ((text: string) => void) | undefined;
  /** Tells password managers a password to fill in from one to make up. */
  readonly autofillHint?: Extract<AutofillHint, 'password' | 'newPassword'>;
  readonly testID?: string | undefined;
}

/** A password, hidden until its eye is tapped. */
export function SecureInputText(props: SecureInputTextProps) {
  const { label, initialValue = '', validator, autofillHint = 'password' } = props;
  const colors = useColorTheme();
  // Ties the input to its message through `describedBy`, which is set only while there is an error
  // to read out.
  const errorId = useId();
  const controller = useController(undefined, initialValue);
  const focusNode = useFocusNode(props.focusNode);
  const hasFocus = useHasFocus(focusNode);
  const focusAgain = useFocusAgain();
  const text = useText(controller);
  const [isVisible, setVisible] = useState(false);
  const [errorText, setErrorText] = useState('');
  const isError = errorText !== '';

  // Only a changed `initialValue` replaces the text, so an owner that renders again with the old
  // one wipes out nothing typed. An owner that hands back what was just typed is ignored too, as
  // the controller holds it already. Going from "abc" to "" clears the field and asks for the
  // focus again; a missing value counts as "", so going from none to "" does nothing.
  useOwnerUpdate(props, (previous) => {
    if (initialValue === (previous.initialValue ?? '') || initialValue === controller.text) return;
    controller.text = initialValue;
    // It was wrong, and the customer types it anew.
    if (initialValue === '') void focusAgain(focusNode);
  });
  // Reads the controller and not the rendered `text`, so the check sees what the field holds at
  // that moment. Without a validator the error is "" and the field counts as right.
  useFormField(() => {
    const error = validator?.(controller.text) ?? '';
    setErrorText(error);
    return error === '';
  });

  const onToggle = () => setVisible(!isVisible);
  // What the decoration needs to draw label, error look and eye; `onToggle` goes along because the
  // eye belongs to the decoration, not to the input.
  const look = { hasFocus, isError, isVisible, labelText: label, onToggle };
  return (
    <SarvoPadding value={spacing.m} left right>
      <View testID={props.testID}>
        <InputDecorator
          hasFocus={hasFocus}
          isFilled={text !== ''}
          decoration={SarvoInputDecoration.secureNumber(colors, look)}
        >
          <EditableText
            controller={controller}
            focusNode={focusNode}
            label={label}
            obscureText={!isVisible}
            autofillHints={[autofillHint]}
            toolbarOptions={onlyInto}
            textInputAction={props.textInputAction}
            scrollPadding={props.scrollPadding}
            isError={isError}
            describedBy={isError ? errorId : undefined}
            onChanged={props.onChanged}
            onEditingComplete={props.onFieldSubmitted}
          />
        </InputDecorator>
        <InputHelpText id={errorId} text={errorText} isError />
      </View>
    </SarvoPadding>
  );
}
