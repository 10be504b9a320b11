/*
 * Joins a controller, a focus node, validation and the outlined frame into one field. While the
 * customer types, the controller keeps the text as typed, and the owner is told a tidied copy.
 * When the focus goes, `finish` writes the tidied text into the field and validates it. Texts also
 * come from outside, through `initValue` and `valueStream`; they are cut to `maxLength` and
 * written to the controller without a call of `onChanged`.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useL10n } from 'sarvo_l10n';
import { tidy } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputDecorator } from '../decoration/InputDecorator.tsx';
import { InputHelpText } from '../decoration/InputHelpText.tsx';
import { inputColors } from '../decoration/inputColors.ts';
import { EditableText, type EditableTextProps } from '../editing/EditableText.tsx';
import type { FocusNode } from '../editing/FocusNode.ts';
import { cutToLength } from '../editing/lengthLimit.ts';
import type { TextEditingController } from '../editing/TextEditingController.ts';
import { useController, useFocusNode, useHasFocus, useText } from '../editing/useEditing.ts';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';
import { useStart } from '../useStart.ts';
import { useSubscription } from '../useSubscription.ts';
import { useSelectWidget } from './useSelectWidget.ts';
import { useValidation, type Validated } from './useValidation.ts';

type Editing = Pick<
  EditableTextProps,
  | 'autofillHints'
  | 'enabled'
  | 'inputFormatters'
  | 'inputKey'
  | 'isReadOnly'
  | 'keyboardType'
  | 'label'
  | 'lines'
  | 'maxLength'
  | 'obscureText'
  | 'onChanged'
  | 'onEditingComplete'
  | 'onTap'
  | 'scrollPadding'
  | 'toolbarOptions'
>;

export interface InputTextProps extends Editing, Validated {
  /** The field's text at first, and again whenever the owner changes it. */
  readonly initValue?: string | undefined;
  /** The owner is told the text without needless blanks, and the field shows it so once the customer leaves it. */
  readonly allowTrailing?: boolean;
  /** Looks for errors at once, not only when the customer leaves the field. */
  readonly validateOnBegin?: boolean;
  /** The value has been confirmed: shown in green. */
  readonly isVerified?: boolean;
  /**
   * Counts only together with a `maxLength` other than 0.
   */
  readonly showCounter?: boolean;
  readonly textAlign?: TextStyle['textAlign'];
  readonly prefix?: ReactNode;
  /**
   * Wins over `prefix` when both are given, unless it is empty.
   */
  readonly prefixText?: string | undefined;
  readonly suffix?: ReactNode;
  /** The suffix follows the text; otherwise it stands at the end of the field. */
  readonly inlineSuffix?: boolean;
  /**
   * Called on gaining and on losing the focus. On losing it, the text has been tidied and
   * validated before.
   */
  readonly onFocusChanged?: ((focusNode: FocusNode) => void) | undefined;
  /** Stays the owner's, as does the controller. */
  readonly focusNode?: FocusNode | undefined;
  readonly controller?: TextEditingController | undefined;
  /** Each event brings the field into view and gives it the focus. */
  readonly shouldScrollStream?: Observable<unknown> | undefined;
  /** Each text takes the place of the field's. */
  readonly valueStream?: Observable<string> | undefined;
  readonly testID?: string | undefined;
}

/** The outlined text field that all others are made of. */
export function InputText(props: InputTextProps) {
  const { initValue = '', maxLength, label, helpText = '', isVerified = false, enabled = true } = props;
  const { suffix, inlineSuffix = false, showCounter = true } = props;
  const colors = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const helpId = useId();
  // The text goes only into a controller of the field's own; one from the owner keeps the text it
  // has. Which of the two is used is settled at the first drawing, and the same holds for the
  // focus node.
  const controller = useController(props.controller, cutToLength(initValue, maxLength));
  const focusNode = useFocusNode(props.focusNode);
  const hasFocus = useHasFocus(focusNode);
  // Makes the field draw again when the controller's text changes, so that the counter and
  // `isFilled` keep up.
  const text = useText(controller);
  const { isError, problem, validate, validateTyped } = useValidation(props);
  const { box, selectWidget } = useSelectWidget(focusNode);

  // Not only when the field is left: on phones, a tap on a button does not take the focus from it.
  const told = (typed: string) => ((props.allowTrailing ?? true) ? tidy(typed) : typed);
  // Brings field and owner to the same text, then validates it. '  Lê   Văn  An ' becomes 'Lê Văn
  // An' in both.
  const finish = () => {
    const text = told(controller.text);
    // Without this check, leaving the field would report a change each time, even when nothing was
    // typed.
    if (text !== controller.text) {
      controller.text = text;
      props.onChanged?.(text);
    }
    validate(text);
  };

  useSubscription(props.shouldScrollStream, selectWidget);
  // Cut here because this text does not come through typing. The owner is not told of it, and it
  // is not validated until the field is left.
  useSubscription(props.valueStream, (value) => {
    controller.text = cutToLength(value, maxLength);
  });
  useSubscription(focusNode.changes, () => {
    // `finish` comes first, so that an owner who reads the controller in `onFocusChanged` finds
    // the tidied text.
    if (!focusNode.hasFocus) finish();
    props.onFocusChanged?.(focusNode);
  });
  useStart(() => {
    // This does all that leaving the field does: a first text with needless blanks is changed and
    // reported at once.
    if (props.validateOnBegin) finish();
  });
  useOwnerUpdate(props, (previous) => {
    // Two cases leave the text alone. Either the owner drew again with the same `initValue`,
    // perhaps older than what was typed since; or it hands back what it was told. For a typed 'Lan
    // ' the owner holds 'Lan', and writing that would take away the blank before the next word.
    if (initValue === (previous.initValue ?? '') || initValue === told(controller.text)) return;
    controller.text = cutToLength(initValue, maxLength);
    if (props.validateOnBegin) finish();
  });

  // The field's own problem takes the place of the help text, except on a verified value.
  // `problem` is the key of the message, which gets the label put in.
  const shownHelp = problem && !isVerified ? l10n[problem](label ?? '') : helpText;
  const prefix = props.prefixText ? <SarvoText.body2>{props.prefixText}</SarvoText.body2> : props.prefix;
  return (
    <SarvoPadding value={spacing.m} left right>
      <View ref={box} testID={props.testID} style={styles.box}>
        <InputDecorator
          hasFocus={hasFocus}
          isFilled={text !== ''}
          decoration={{
            label,
            ...inputColors(colors, { isError, hasFocus, isVerified, enabled }),
            prefix,
            ...(inlineSuffix ? { suffix } : { trailing: suffix }),
          }}
        >
          <EditableText
            {...editingOf(props)}
            controller={controller}
            focusNode={focusNode}
            textInputAction="next"
            isError={isError}
            describedBy={shownHelp === '' ? undefined : helpId}
            onChanged={(typed) => {
              // The controller is left as it is, blanks included; only the check and the owner get
              // the tidied text.
              const text = told(typed);
              validateTyped(text);
              props.onChanged?.(text);
            }}
            style={{ textAlign: props.textAlign }}
          />
        </InputDecorator>
        <View style={styles.below}>
          <View style={styles.help}>
            <InputHelpText
              id={helpId}
              text={shownHelp}
              isError={isError}
              isVerified={isVerified}
              onSelectField={selectWidget}
            />
          </View>
          {showCounter && !!maxLength && <InputHelpText text={`${text.length}/${maxLength}`} />}
        </View>
      </View>
    </SarvoPadding>
  );
}

/**
 * Picks by name what goes on to `EditableText`, since `props` holds much more at run time than its
 * type says here. `onChanged` is left out on purpose of the caller's own handler, which tidies and
 * validates before it tells the owner. A new prop in `Editing` must be added here as well, or it
 * gets lost.
 */
function editingOf(props: Editing): Editing {
  const { autofillHints, enabled, inputFormatters, inputKey, isReadOnly, keyboardType, label } = props;
  const { lines, maxLength, onEditingComplete, onTap, obscureText, scrollPadding, toolbarOptions } = props;
  const editing = { autofillHints, enabled, inputFormatters, inputKey, isReadOnly, keyboardType, label };
  return {
    ...editing,
    lines,
    maxLength,
    onEditingComplete,
    onTap,
    obscureText,
    scrollPadding,
    toolbarOptions,
  };
}

/**
 * `help` takes the width that the counter leaves, so a long help text wraps beside the counter and
 * does not push it out.
 */
const styles = StyleSheet.create({
  box: { width: '100%', paddingBottom: spacing.m },
  below: { flexDirection: 'row', alignItems: 'flex-start' },
  help: { flex: 1 },
});
