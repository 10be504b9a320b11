import { InputText, type InputTextProps } from 'sarvo_ui';
import { useReported } from './IActivityReport.ts';

/** A line of text whose typing keeps the app from locking, as that of the other inputs here does. */
export function TiroInputText(props: Omit<InputTextProps, 'textAlign'>) {
  return <InputText {...props} onChanged={useReported(props.onChanged)} />;
}
