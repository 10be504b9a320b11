/*
 * An amount field that reports a change as activity before its caller hears it.
 */
import { InputTextCurrency, type InputTextCurrencyProps } from 'sarvo_ui';
import { useReported } from './IActivityReport.ts';

/** An amount. */
export function TiroInputTextCurrency(props: InputTextCurrencyProps) {
  return <InputTextCurrency {...props} onChanged={useReported(props.onChanged)} />;
}
