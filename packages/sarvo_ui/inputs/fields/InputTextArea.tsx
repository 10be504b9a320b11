import { InputText, type InputTextProps } from './InputText.tsx';

type InputTextAreaProps = Pick<
  InputTextProps,
  | 'enabled'
  | 'helpText'
  | 'initValue'
  | 'inputKey'
  | 'isError'
  | 'label'
  | 'maxLength'
  | 'onChanged'
  | 'onFocusChanged'
  | 'testID'
> & {
  /** As many lines show at least, and at most. */
  readonly minLines?: number;
  readonly maxLines?: number;
};

/** A labelled text of several lines, which grows as the customer writes. */
export function InputTextArea({ minLines = 3, maxLines = 10, ...props }: InputTextAreaProps) {
  return <InputText {...props} lines={[minLines, maxLines]} allowTrailing={false} />;
}
