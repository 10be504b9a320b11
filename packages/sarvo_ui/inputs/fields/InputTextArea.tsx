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
>;

/** A labelled text of several lines, which grows as the customer writes. */
export const InputTextArea = (props: InputTextAreaProps) => (
  <InputText {...props} lines={[3, 10]} allowTrailing={false} />
);
