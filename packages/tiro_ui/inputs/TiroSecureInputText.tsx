/*
 * A password field that reports a change as activity before its caller hears it.
 */
import { SecureInputText, type SecureInputTextProps } from 'sarvo_ui';
import { useReported } from './IActivityReport.ts';

/** A password. */
export function TiroSecureInputText(props: SecureInputTextProps) {
  return <SecureInputText {...props} onChanged={useReported(props.onChanged)} />;
}
