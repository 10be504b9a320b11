import type { RefObject } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import type { TextEdit } from './TextEdit.ts';
import type { TextEditingController } from './TextEditingController.ts';
import type { ToolbarOptions } from './ToolbarOptions.ts';

type PassedOn = Pick<
  TextInputProps,
  | 'autoComplete'
  | 'autoFocus'
  | 'cursorColor'
  | 'enterKeyHint'
  | 'keyboardType'
  | 'multiline'
  | 'onBlur'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'secureTextEntry'
  | 'style'
  | 'testID'
>;

/** What the platform's text field needs to be one with a controller. */
export interface TextHostProps extends PassedOn {
  readonly field: RefObject<TextInputInstance | null>;
  readonly controller: TextEditingController;
  /** What the field shows of what was typed. */
  readonly format: (typed: TextEdit) => TextEdit;
  readonly onEdited: (shown: TextEdit) => void;
  readonly onTap?: (() => void) | undefined;
  readonly isEnabled: boolean;
  readonly isReadOnly: boolean;
  readonly toolbarOptions?: ToolbarOptions | undefined;
  /** What is kept free around the field when it scrolls into view. */
  readonly scrollPadding: number;
  readonly name: string | undefined;
  readonly isInvalid: boolean;
  /** The id of the text under the field. */
  readonly describedBy: string | undefined;
}
